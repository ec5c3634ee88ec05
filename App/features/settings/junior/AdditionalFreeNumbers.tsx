import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '@/foundation/formatting';
import { openUrl } from '@/foundation/openUrl';
import { useStrings } from '@/localization';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { Card } from '@/ui/boxes/cards';
import { Icon, IconScale } from '@/ui/icons/Icon';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { InfoModal } from '@/ui/sheet/InfoModal';
import { dialCall } from './dialCall';

/** The helplines that a child can always call. */
export function AdditionalFreeNumbers() {
  const { heading, alarmtelefonen, rodekors } = useStrings().AdditionalFreeNumbers;
  const [hasFailed, setHasFailed] = useState(false);
  const openPage = async () => setHasFailed(!(await openUrl(rodekors.link.url, { counted: false })));
  return (
    <View style={styles.block}>
      <Body dimmed style={styles.caption}>
        {heading}
      </Body>
      <Helpline logo={<AlarmLogo />} title={alarmtelefonen.title} phone={alarmtelefonen.phone}>
        <Body>{alarmtelefonen.description}</Body>
      </Helpline>
      <Helpline logo={<Icon type="Rodekors" scale={0.8} />} title={rodekors.title} phone={rodekors.phone}>
        {rodekors.description(openPage)}
      </Helpline>
      <InfoModal
        isVisible={hasFailed}
        title={rodekors.link.errorTitle}
        message={rodekors.link.errorMsg}
        onDismiss={() => setHasFailed(false)}
      />
    </View>
  );
}

type HelplineProps = { logo: ReactNode; title: string; phone: string; children: ReactNode };

function Helpline({ logo, title, phone, children }: HelplineProps) {
  const { call } = useStrings().AdditionalFreeNumbers;
  return (
    <Card>
      <View style={styles.header}>
        {logo}
        <Title style={styles.title}>{title}</Title>
      </View>
      <View style={styles.text}>{children}</View>
      <TapNavigationButton
        label={`${call} ${formatPhoneNumber(phone)}`}
        rightIcon="Phone"
        iconScale={IconScale.Medium}
        onPress={() => dialCall(phone)}
      />
    </Card>
  );
}

const AlarmLogo = () => (
  <View style={styles.alarm}>
    <Icon type="Phone" scale={0.6} color={palette.grey100} />
  </View>
);

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  block: { padding: md },
  caption: { marginBottom: md },
  header: { flexDirection: 'row', alignItems: 'center', gap: md, paddingHorizontal: lg, paddingTop: md },
  title: { flexShrink: 1 },
  text: { paddingHorizontal: lg, paddingVertical: md },
  alarm: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.red50,
  },
});
