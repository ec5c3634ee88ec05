import { StyleSheet, View } from 'react-native';
import { formatBytes } from '@/foundation/dataAmounts';
import { formatDate } from '@/foundation/dates';
import { formatPhoneNumber, preventBreakOnWhitespace } from '@/foundation/formatting';
import { DateFormatType } from '@/foundation/vocabulary';
import { useDarkMode } from '@/ui/base/appearance';
import { Body, SubHeading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { ButtonType, getButtonStyle } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { Icon, IconScale } from '@/ui/icons/Icon';
import { ProfilePicture } from '@/ui/rows/ProfilePicture';
import { RowLayout } from '@/ui/rows/RowLayout';
import { SectionBorder } from '@/ui/rows/sections';

type ContactRowProps = {
  msisdn: string;
  name?: string;
  /** Stands in the picture of somebody without a name. */
  initialOfNobody?: string;
  /** What this person has given before. */
  gift?: { date: string; amount: number };
  /** With a button of its own the row has no picture. */
  buttonLabel?: string;
  isLoading?: boolean;
  onPress: () => unknown;
};

const describeGift = ({ date, amount }: NonNullable<ContactRowProps['gift']>) =>
  `${formatBytes(amount)}, ${preventBreakOnWhitespace(formatDate(date, DateFormatType.Day))}`;

/** Somebody who can be given data, or asked for some. */
export function ContactRow({
  msisdn,
  name,
  initialOfNobody = '?',
  gift,
  buttonLabel,
  isLoading = false,
  onPress,
}: ContactRowProps) {
  const number = formatPhoneNumber(msisdn);
  const details = name ? number : gift && describeGift(gift);
  return (
    <>
      <AnimatedTapView
        accessibilityLabel={name ? `${name} ${number}` : number}
        accessibilityValue={{ text: name ? undefined : details }}
        accessibilityHint={buttonLabel}
        disabled={isLoading}
        loading={isLoading}
        onPress={() => onPress()}
      >
        <RowLayout
          leading={!buttonLabel && <ProfilePicture name={name || initialOfNobody} size={48} fontSize={15} />}
          trailing={
            buttonLabel ? (
              <ButtonLook label={buttonLabel} isLoading={isLoading} />
            ) : (
              <Loader animating={isLoading} style={{ flexGrow: 0 }} />
            )
          }
          style={styles.row}
        >
          <SubHeading>{name || number}</SubHeading>
          {details ? (
            <Body dimmed style={styles.details}>
              {details}
            </Body>
          ) : null}
        </RowLayout>
      </AnimatedTapView>
      <SectionBorder />
    </>
  );
}

/** Only looks like a button: the whole row is one, and a button can't hold another. */
function ButtonLook({ label, isLoading }: { label: string; isLoading: boolean }) {
  const { color, backgroundColor, fontWeight } = getButtonStyle(ButtonType.Tertiary, useDarkMode());
  return (
    <View style={[styles.button, { backgroundColor }]}>
      <Body style={{ color, fontWeight }}>{label}</Body>
      {isLoading ? <Loader color={color} /> : <Icon type="AskHand" color={color} scale={IconScale.Small} />}
    </View>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  row: { gap: md, paddingVertical: lg },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sm,
    paddingVertical: sm,
    paddingHorizontal: md,
    borderRadius: 4,
  },
  details: { fontSize: 14, lineHeight: 24 },
});
