/*
 * Lays out a centred message with a graphic, a title and a text, and below them a block for
 * buttons. `ErrorMessage` is the same layout with defaults filled in: a mascot, a general error
 * text and a retry button passed as the child. The back button is a component of its own, because
 * it alone needs navigation.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Varededu } from '@/artwork/Varededu';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { Body, Title } from '../base/text';
import { FontWeight, paddingAndMargin } from '../base/tokens';
import { Button, ButtonType } from '../controls/Button';
import { useSpoken } from '../controls/useSpoken';
import { Section, SectionContent } from '../rows/sections';

type InfoMessageProps = {
  graphic?: ReactNode;
  title?: string;
  message?: ReactNode;
  /** Set it for the outcome of a press: screen readers on phones then say it as soon as it shows. */
  isOutcome?: boolean;
  withBackButton?: boolean;
  backButtonText?: string;
  fullHeight?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

/** A message that takes the whole screen. */
export function InfoMessage({
  graphic,
  title,
  message,
  isOutcome,
  withBackButton,
  backButtonText,
  fullHeight = true,
  style,
  testID,
  children,
}: InfoMessageProps) {
  // A message made of elements cannot be read out as a string, so only the title is spoken then.
  // The hook runs on every render and gets falsy values when there is nothing to say.
  useSpoken(isOutcome && title, isOutcome && typeof message === 'string' && message);
  // The lower block is left out when it would be empty, so its top margin takes no room. An
  // `ErrorMessage` without `onRetry`, for instance, passes undefined as children and gets the
  // block only if it asks for a back button.
  return (
    <Section fullHeight={fullHeight} style={style}>
      <SectionContent testID={testID} style={styles.message}>
        {graphic}
        <View style={styles.block}>
          {title ? <Title style={styles.messageTitle}>{title}</Title> : null}
          <Body style={styles.messageText}>{message}</Body>
        </View>
        {children || withBackButton ? (
          <View style={styles.block}>
            {children}
            {withBackButton && <MessageBackButton label={backButtonText} />}
          </View>
        ) : null}
      </SectionContent>
    </Section>
  );
}

/**
 * `useNavigation` throws outside a navigator. Calling it here and not in `InfoMessage` lets a
 * message without a back button be shown where there is none.
 */
function MessageBackButton({ label }: { label?: string }) {
  const { back_button_label, back_button_hint } = useStrings().Navigation;
  const navigation = useNavigation();
  return (
    <Button
      type={ButtonType.Secondary}
      fullWidth
      testID="backButton"
      label={label || back_button_label}
      accessibilityHint={back_button_hint}
      onPress={() => navigation.goBack()}
    />
  );
}

/**
 * Children are omitted because the retry button takes their place.
 */
type ErrorMessageProps = Omit<InfoMessageProps, 'children'> & {
  onRetry?: () => unknown;
  retryLabel?: string;
  varededuMood?: VarededuMood;
};

/**
 * An undefined or null graphic gives the mascot, but `false` is kept and so leaves the graphic
 * out. An empty message, unlike an empty graphic, is replaced by the general text, and that
 * replacement is also what gets spoken for an outcome.
 */
export function ErrorMessage({
  graphic,
  message,
  onRetry,
  retryLabel,
  varededuMood = VarededuMood.Worried,
  ...rest
}: ErrorMessageProps) {
  const { Commons, Errors } = useStrings();
  return (
    <InfoMessage
      {...rest}
      graphic={graphic ?? <Varededu mood={varededuMood} size={120} />}
      message={message || Errors.general_error}
    >
      {onRetry && (
        <Button
          type={ButtonType.Primary}
          fullWidth
          label={retryLabel || Commons.try_again}
          onPress={() => onRetry()}
          style={{ marginBottom: paddingAndMargin.md }}
        />
      )}
    </InfoMessage>
  );
}

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  block: { marginTop: lg },
  messageTitle: { textAlign: 'center', fontWeight: FontWeight.Bold, marginBottom: sm },
  messageText: { textAlign: 'center', lineHeight: 24 },
});
