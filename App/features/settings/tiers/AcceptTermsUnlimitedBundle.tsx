import { StyleSheet, View } from 'react-native';
import { openUrl } from '@/foundation/openUrl';
import { useStrings } from '@/localization';
import { ConfigHandler } from '@/session/configuration/configuration';
import { useAddress } from '@/session/configuration/toggles';
import { useIsScreenReaderEnabled } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { isAndroid, isIos, paddingAndMargin } from '@/ui/base/tokens';
import { InlineLink, LinkButton } from '@/ui/controls/links';
import { Checkbox } from '@/ui/forms/Checkbox';

type AcceptTermsProps = { hasAcceptedTerms: boolean; onAcceptTerms: (accepted: boolean) => void };

/** The terms of a plan with a streaming service, and the box to accept them with. */
export function AcceptTermsUnlimitedBundle({ hasAcceptedTerms, onAcceptTerms }: AcceptTermsProps) {
  const texts = useStrings().Commons.acceptTermsSubscriptionOfferings;
  const terms = {
    label: texts.terms,
    name: texts.accessibilityTermsLink,
    url: ConfigHandler.getDefault().termsPrivate,
  };
  const bundleTerms = {
    label: texts.unlimitedBundleTerms,
    name: texts.accessibilityUnlimitedBundleLink,
    url: useAddress('unlimitedBundleTermsUrl'),
  };
  const rightToCancel = {
    label: texts.angrerett,
    name: texts.accessibilityAngrerettLink,
    url: useAddress('angrerettInfoPageUrl'),
  };
  const sentence = [
    `${texts.preTerms} `,
    terms,
    `${texts.preUnlimitedBundleTerms} `,
    bundleTerms,
    `${texts.postTerms(true)} `,
    rightToCancel,
  ];
  // A screen reader can't reach links inside a checkbox, and browsers don't tell whether a screen reader is on.
  const hasLinksApart = useIsScreenReaderEnabled() || !(isIos || isAndroid);
  return (
    <View style={styles.terms}>
      {hasLinksApart && (
        <View style={styles.links}>
          {[terms, bundleTerms, rightToCancel].map(({ name, url }) => (
            <LinkButton key={name} label={name} onPress={() => openUrl(url)} />
          ))}
        </View>
      )}
      <Checkbox
        defaultValue={hasAcceptedTerms}
        onPress={onAcceptTerms}
        accessibilityLabel={sentence.map((part) => (typeof part === 'string' ? part : part.label)).join('')}
        testID="acceptTerms"
      >
        <Body style={styles.label}>
          {sentence.map((part) => {
            if (typeof part === 'string') return part;
            return hasLinksApart ? (
              part.label
            ) : (
              <InlineLink key={part.name} label={part.label} url={part.url} textStyle={styles.link} />
            );
          })}
        </Body>
      </Checkbox>
    </View>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  terms: { gap: md },
  links: { alignItems: 'flex-start', gap: sm },
  label: { flexShrink: 1, marginLeft: md, fontSize: 13, lineHeight: 20 },
  link: { fontSize: 13, lineHeight: 20 },
});
