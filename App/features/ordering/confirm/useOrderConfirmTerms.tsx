import type { ReactElement } from 'react';
import { isOfType } from '../../../cms/documents';
import { OfferingType } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import { useGetToggle } from '../../../session/toggles';
import { Body } from '../../../ui/base/text';
import { FontWeight } from '../../../ui/base/tokens';
import { InlineLink } from '../../../ui/links';

const TermsLink = ({ label, url }: { label: string; url?: string }) => (
  <InlineLink withIcon label={label} url={url} textStyle={{ fontWeight: FontWeight.Regular }} />
);

const isUnlimitedBundle = (item: unknown) =>
  isOfType(item, 'offeringType') && item.offeringType === OfferingType.UnlimitedBundle;

/** The terms to accept for an offering, a service or another product; empty until their addresses are known. */
export function useOrderConfirmTerms(item?: object | null): ReactElement[] {
  const texts = useStrings().OrderConfirm.terms;
  const terms = useGetToggle('termsPrivate');
  const bundleTerms = useGetToggle('unlimitedBundleTermsUrl');
  const rightToCancel = useGetToggle('angrerettInfoPageUrl');
  if (terms.isPending || bundleTerms.isPending || rightToCancel.isPending) return [];
  return [
    <TermsLink key="terms" label={texts.subscriptionsAndServices} url={terms.value} />,
    ...(isUnlimitedBundle(item) ? [<TermsLink key="bundle" label={texts.netflix} url={bundleTerms.value} />] : []),
    <Body key="rightToCancel" style={{ flexShrink: 1 }}>
      {texts.angrerettStart}
      <TermsLink label={texts.angrerettEnd} url={rightToCancel.value} />
    </Body>,
  ];
}
