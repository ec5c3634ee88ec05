import type { PrivatePageProps } from './privatePageProps';

/** Browsers that know the attribute give the frame a storage of its own, which ends with it. */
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
