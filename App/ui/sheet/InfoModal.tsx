import { type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Varededu } from '@/artwork/Varededu';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useIsSmallHeightScreen, useNormalize, useScreenHeight } from '../base/screen';
import { Body, Title } from '../base/text';
import { FontWeight, paddingAndMargin } from '../base/tokens';
import { Button, ButtonType, ExitButton } from '../controls/Button';
import { DialogFrame } from './DialogFrame';

type InfoModalProps = {
  isVisible?: boolean;
  /** The dialog does not hide itself. */
  onDismiss?: () => unknown;
  title?: string;
  message?: string;
  /** Stands alone in the card: title, message and button are then left out. */
  messageNode?: ReactNode;
  varededuMood?: VarededuMood;
  renderButton?: boolean;
  buttonTitle?: string;
  onButtonTap?: () => unknown;
  renderCloseButton?: boolean;
  testID?: string;
};

/** A small dialog in the middle of the screen. It takes no part in the queue of the sheets. */
export function InfoModal({ messageNode, varededuMood, ...rest }: InfoModalProps) {
  const { title, message, renderButton, buttonTitle, onButtonTap, testID } = rest;
  const gap = useGap();
  if (messageNode) {
    return (
      <InfoModalWrapper {...rest} mood={varededuMood ?? VarededuMood.Pensive}>
        <Body style={styles.message}>{messageNode}</Body>
      </InfoModalWrapper>
    );
  }
  return (
    <InfoModalWrapper {...rest} mood={varededuMood}>
      <View style={{ marginBottom: gap }}>
        <Title style={styles.title}>{title}</Title>
      </View>
      <Body testID={testID} style={styles.message}>
        {message}
      </Body>
      {renderButton && buttonTitle ? (
        <Button
          type={ButtonType.Secondary}
          label={buttonTitle}
          onPress={onButtonTap}
          style={{ marginTop: gap }}
          testID="infoModalConfirmButton"
        />
      ) : null}
    </InfoModalWrapper>
  );
}

const useGap = () => (useIsSmallHeightScreen() ? paddingAndMargin.md : paddingAndMargin.lg);

type WrapperProps = Pick<InfoModalProps, 'isVisible' | 'onDismiss' | 'renderCloseButton'> & {
  mood?: VarededuMood;
  children?: ReactNode;
};

function InfoModalWrapper({ isVisible = false, onDismiss, renderCloseButton = true, mood, children }: WrapperProps) {
  const { back_button_label, back_button_hint } = useStrings().ModalNavigation;
  const { top, bottom } = useSafeAreaInsets();
  const mascotSize = useNormalize(100);
  const gap = useGap();
  const dismiss = () => onDismiss?.();

  return (
    <DialogFrame
      isVisible={isVisible}
      onRequestClose={dismiss}
      onPressOutside={dismiss}
      style={{ paddingTop: top, paddingBottom: bottom }}
      cardStyle={{ flexShrink: 1, marginBottom: gap }}
    >
      <AutoScrollable innerStyle={styles.content}>
        {mood && <Varededu mood={mood} size={mascotSize} style={{ marginBottom: 20 }} />}
        {children}
        {renderCloseButton && (
          <ExitButton
            testID="infoModalConfirmButton"
            accessibilityLabel={back_button_label}
            accessibilityHint={back_button_hint}
            onPress={dismiss}
            style={{ marginTop: paddingAndMargin.lg }}
          />
        )}
      </AutoScrollable>
    </DialogFrame>
  );
}

type AutoScrollableProps = {
  minContentPercentageForScrollToBeEnabled?: number;
  innerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Scrolls only once it has grown tall. */
export function AutoScrollable({
  minContentPercentageForScrollToBeEnabled = 0.8,
  innerStyle,
  children,
}: AutoScrollableProps) {
  const [height, setHeight] = useState(0);
  const scrollEnabled = height > useScreenHeight() * minContentPercentageForScrollToBeEnabled;
  return (
    <ScrollView
      scrollEnabled={scrollEnabled}
      // The keyboard of the screen beneath may still be open, and would take the first press.
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      contentContainerStyle={innerStyle}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', padding: paddingAndMargin.lg },
  title: { fontSize: 20, fontWeight: FontWeight.SemiBold, lineHeight: 32, textAlign: 'center' },
  message: { textAlign: 'center', marginBottom: paddingAndMargin.sm },
});
