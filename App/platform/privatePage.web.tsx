import type { PrivatePageProps } from './privatePageProps';

/** Gives the frame a storage of its own, deleted together with it, in browsers that know the attribute. */
const isPrivate = { credentialless: '' };

export const PrivatePage = ({ address, title, backgroundColor }: PrivatePageProps) => (
  <iframe
    {...isPrivate}
    src={address}
    title={title}
    referrerPolicy="no-referrer"
    style={{ width: '100%', height: '100%', border: 0, backgroundColor }}
  />
);
