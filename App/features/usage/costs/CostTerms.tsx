import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { openUrl } from '@/foundation/openUrl';
import { useStrings } from '@/localization';
import { useIsScreenReaderEnabled } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { FontWeight, isAndroid, isIos, paddingAndMargin } from '@/ui/base/tokens';
import { pressByKey } from '@/ui/controls/TouchArea';
import { Section, SectionContent } from '@/ui/rows/sections';

type CostTermsProps = { isBusinessSubscription: boolean; isMbbSubscription: boolean };

export function CostTerms({ isBusinessSubscription, isMbbSubscription }: CostTermsProps) {
  const { terms, excluded_vat, included_vat, strex } = useStrings().CostDetails;
  const openCustomerPage = () => openUrl(`https://${strex.rerArirUrl}`);
  const openProductPage = () => openUrl(strex.strexUrl);
  return (
    <Section>
      <SectionContent style={styles.terms}>
        <Body style={styles.paragraph}>{terms}</Body>
        <Body style={styles.paragraph}>{isBusinessSubscription ? excluded_vat : included_vat}</Body>
        {!isMbbSubscription && (
          <>
            <Body style={styles.paragraph}>{strex.infoText}</Body>
            <LinkParagraph testID="strexLink" open={openCustomerPage}>
              {strex.rerArirLink(openCustomerPage, strex.rerArirUrl, styles.link)}
            </LinkParagraph>
            <LinkParagraph open={openProductPage}>{strex.strexLink(openProductPage, styles.link)}</LinkParagraph>
          </>
        )}
      </SectionContent>
    </Section>
  );
}

type LinkParagraphProps = { open: () => unknown; testID?: string; children: ReactNode };

/**
 * For a screen reader the whole paragraph is one link. That goes for all browsers, as they don't tell whether one is
 * on. Otherwise only the underlined words can be pressed.
 */
function LinkParagraph({ open, testID, children }: LinkParagraphProps) {
  const { external_link_hint } = useStrings().Navigation;
  const isWholeLink = useIsScreenReaderEnabled() || !(isIos || isAndroid);
  return (
    <Body
      testID={testID}
      accessibilityRole="link"
      accessibilityHint={external_link_hint}
      onPress={isWholeLink ? () => open() : undefined}
      {...pressByKey('link', open)}
      style={styles.paragraph}
    >
      {children}
    </Body>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  terms: { paddingVertical: lg, gap: md },
  paragraph: { textAlign: 'center' },
  link: { fontWeight: FontWeight.Bold, textDecorationLine: 'underline' },
});
