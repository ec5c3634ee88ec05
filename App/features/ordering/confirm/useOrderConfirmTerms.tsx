import type { ReactElement } from 'react';
import { isOfType } from '@/cms/documents';
import { OfferingType } from '@/foundation/vocabulary';
import { type StringTypes, useStrings } from '@/localization';
import { getAddress, useAddress } from '@/session/configuration/toggles';
import { Body } from '@/ui/base/text';
import { FontWeight } from '@/ui/base/tokens';
import { InlineLink } from '@/ui/controls/links';

const TermsLink = ({ label, url }: { label: string; url: string }) => (
  <InlineLink withIcon label={label} url={url} textStyle={{ fontWeight: FontWeight.Regular }} />
);

const isUnlimitedBundle = (item: unknown) =>
  isOfType(item, 'offeringType') && item.offeringType === OfferingType.UnlimitedBundle;

type Texts = StringTypes['OrderConfirm']['terms'];
type Addresses = Record<'terms' | 'bundleTerms' | 'rightToCancel', string>;

const termsOf = (item: object | null | undefined, texts: Texts, addresses: Addresses): ReactElement[] => [
  <TermsLink key="terms" label={texts.subscriptionsAndServices} url={addresses.terms} />,
  ...(isUnlimitedBundle(item) ? [<TermsLink key="bundle" label={texts.netflix} url={addresses.bundleTerms} />] : []),
  <Body key="rightToCancel" style={{ flexShrink: 1 }}>
    {texts.angrerettStart}
    <TermsLink label={texts.angrerettEnd} url={addresses.rightToCancel} />
  </Body>,
];

/** The terms to accept for an offering, a service or another product. */
export const useOrderConfirmTerms = (item?: object | null): ReactElement[] =>
  termsOf(item, useStrings().OrderConfirm.terms, {
    terms: useAddress('termsPrivate'),
    bundleTerms: useAddress('unlimitedBundleTermsUrl'),
    rightToCancel: useAddress('angrerettInfoPageUrl'),
  });

// No screen uses the ones below.

/** The same for code that is no component. */
export const getOrderConfirmTerms = async (item: object | null | undefined, texts: Texts): Promise<ReactElement[]> =>
  termsOf(item, texts, {
    terms: await getAddress('termsPrivate'),
    bundleTerms: await getAddress('unlimitedBundleTermsUrl'),
    rightToCancel: await getAddress('angrerettInfoPageUrl'),
  });
