import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import type { Invoice } from '@/session/queries/generated/invoices';
import { useDarkMode } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { Icon, IconScale } from '@/ui/icons/Icon';

/** Colours in light and in dark mode. */
const signs = {
  paid: { icon: 'DoneSlim', scale: IconScale.Normal, colors: [palette.green20, palette.green50] },
  postDue: { icon: 'Info', scale: IconScale.Medium, colors: [palette.red20, palette.red50] },
  reserved: { icon: 'DoneSlim', scale: IconScale.Normal, colors: [palette.grey50, palette.grey30] },
  unpaid: undefined,
} as const;

type InvoiceStatusInfoProps = { status: Invoice['status']; showLabel: boolean };

export function InvoiceStatusInfo({ status, showLabel }: InvoiceStatusInfoProps) {
  const texts = useStrings().Invoices;
  const mode = useDarkMode() ? 1 : 0;
  const sign = status && signs[status];
  return (
    <View style={styles.row}>
      {showLabel && <Body style={styles.label}>{texts.status(status ?? '')}</Body>}
      <View style={styles.icon}>{sign && <Icon type={sign.icon} scale={sign.scale} color={sign.colors[mode]} />}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  label: { fontSize: 14, textAlign: 'right', marginRight: paddingAndMargin.sm },
  icon: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
