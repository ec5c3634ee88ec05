import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '@/foundation/formatting';
import { useDarkMode } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { PersonalEmojiView } from '@/ui/emoji/PersonalEmojiView';
import type { VoiceWhitelistEntry } from './allowedNumbers';

type PhoneContactChoiceProps = VoiceWhitelistEntry & { emptySlot: string; renderType: 'row' | 'column' };

/** Somebody whom a child can call, or the place for one. */
export function PhoneContactChoice({ nickname, msisdn, emoji, emptySlot, renderType }: PhoneContactChoiceProps) {
  const captionColor = useDarkMode() ? palette.grey50 : palette.grey30;
  const number = formatPhoneNumber(msisdn);
  const isColumn = renderType === 'column';
  return (
    <View style={isColumn ? styles.column : styles.row}>
      <PersonalEmojiView emoji={emoji} />
      <View style={!isColumn && styles.besideEmoji}>
        <Body numberOfLines={2} style={isColumn ? styles.columnText : styles.rowText}>
          {nickname || number || emptySlot}
        </Body>
        {nickname && number ? (
          <Body
            numberOfLines={1}
            style={isColumn ? [styles.columnCaption, { color: captionColor }] : styles.rowCaption}
          >
            {number}
          </Body>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  besideEmoji: { flexShrink: 1, marginLeft: paddingAndMargin.md },
  columnText: { textAlign: 'center', fontSize: 14, lineHeight: 20, marginTop: 10 },
  columnCaption: { textAlign: 'center', fontSize: 12, lineHeight: 18 },
  rowText: { fontSize: 18 },
  rowCaption: { fontSize: 14, lineHeight: 20 },
});
