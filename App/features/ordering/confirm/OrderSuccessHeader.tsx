import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Varededu } from '@/artwork/Varededu';
import type { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { useSpoken } from '@/ui/controls/useSpoken';

type OrderSuccessHeaderProps = {
  /** Where the editors have written none, a word of the app's own takes its place. */
  title?: string;
  varededuMood?: VarededuMood;
  /** Stands in for the mascot. */
  graphics?: ReactNode;
  centered?: boolean;
};

export function OrderSuccessHeader({ title, varededuMood, graphics, centered = true }: OrderSuccessHeaderProps) {
  const { successTitle } = useStrings().ConfirmTopUp;
  const heading = title || successTitle;
  useSpoken(heading);
  return (
    <>
      {graphics ? (
        <View style={styles.graphics}>{graphics}</View>
      ) : (
        <Varededu mood={varededuMood} size={90} style={styles.mascot} />
      )}
      <Heading style={[styles.title, centered && styles.centeredText]}>{heading}</Heading>
    </>
  );
}

type OrderSuccessTitleAndDescriptionProps = OrderSuccessHeaderProps & {
  description?: string;
  infoMessage?: string;
  testID?: string;
  children?: ReactNode;
};

/** Tells that an order has gone through. */
export const OrderSuccessTitleAndDescription = ({
  description,
  infoMessage,
  testID,
  children,
  centered = true,
  ...header
}: OrderSuccessTitleAndDescriptionProps) => (
  <View testID={testID} style={[styles.success, centered && styles.centered]}>
    <OrderSuccessHeader {...header} centered={centered} />
    {description ? <Body style={[styles.description, centered && styles.centeredText]}>{description}</Body> : null}
    {infoMessage ? (
      <View style={styles.infoMessage}>
        <InfoBox centered text={infoMessage} />
      </View>
    ) : null}
    {children}
  </View>
);

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  success: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: lg },
  centered: { alignItems: 'center' },
  centeredText: { textAlign: 'center' },
  graphics: { marginBottom: md },
  mascot: { marginVertical: lg },
  title: { marginBottom: sm },
  description: { marginBottom: lg },
  infoMessage: { alignSelf: 'stretch', marginTop: lg },
});
