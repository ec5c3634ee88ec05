import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getInitialsFromName } from '@/foundation/formatting';
import { useGetUserQuery } from '@/session/queries/generated/user';
import { EmojiView } from '@/ui/base/EmojiView';
import { Heading, Label, largestTabFontScale } from '@/ui/base/text';
import { isIos, paddingAndMargin } from '@/ui/base/tokens';
import { Loader } from '@/ui/controls/Loader';
import { HorizontalProgressBar } from '@/ui/controls/progress';
import { Icon } from '@/ui/icons/Icon';
import { Avatar } from '@/ui/rows/Avatar';
import { SubscriptionPickerTab, type SubscriptionPickerTabProps } from './SubscriptionPickerTab';

export const SubscriptionPickerButtonWrapper = ({ children }: { children?: ReactNode }) => (
  <View style={styles.wrapper}>{children}</View>
);

/**
 * The bar shrinks to what is left. That of an unlimited plan, which never runs out, grows to what is used. There is no
 * bar while that isn't known.
 */
export function dataBar(isUnlimited: boolean, remaining: number | null | undefined) {
  if (remaining == null) return undefined;
  if (!isUnlimited) return { to: remaining, animateFrom: 100, fadeOut: false };
  return { to: 100 - remaining, animateFrom: 0, fadeOut: true };
}

type SubscriptionPickerButtonProps = {
  subscriptionName: string;
  totalRemainingDataPercentage?: number | null;
  isTavikFamily?: boolean;
  isUnlimited?: boolean;
  emoji?: string;
};

export function SubscriptionPickerButton({
  subscriptionName,
  totalRemainingDataPercentage,
  isTavikFamily,
  isUnlimited = false,
  emoji,
}: SubscriptionPickerButtonProps) {
  const bar = dataBar(isUnlimited, totalRemainingDataPercentage);
  return (
    <>
      <SubscriptionPickerButtonWrapper>
        {emoji ? (
          <EmojiView content={emoji} maxFontSizeMultiplier={largestTabFontScale} style={styles.emoji} />
        ) : (
          <View style={styles.placeholder}>
            <Avatar />
          </View>
        )}
        <Label numberOfLines={1} maxFontSizeMultiplier={largestTabFontScale}>
          {subscriptionName}
        </Label>
      </SubscriptionPickerButtonWrapper>
      {bar && <HorizontalProgressBar removeTriangle height={8} {...bar} />}
      {isTavikFamily && (
        <View style={styles.family}>
          <Icon type="FamilyIndicator" />
        </View>
      )}
    </>
  );
}

/** The tab of somebody who pays for subscriptions that others use. */
export function OwnerOverviewButton(
  props: Pick<SubscriptionPickerTabProps, 'onPress' | 'isSelected' | 'accessibilityLabel' | 'width'>,
) {
  const { data: user, isLoading } = useGetUserQuery();
  const name = [user?.firstName, user?.lastName].join(' ');
  return (
    <SubscriptionPickerTab {...props} testID="subscriptionPickerOwner">
      <SubscriptionPickerButtonWrapper>
        {isLoading ? (
          <Loader />
        ) : (
          <Heading maxFontSizeMultiplier={largestTabFontScale}>{getInitialsFromName(name)}</Heading>
        )}
      </SubscriptionPickerButtonWrapper>
    </SubscriptionPickerTab>
  );
}

const styles = StyleSheet.create({
  wrapper: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: paddingAndMargin.lg },
  emoji: { fontSize: isIos ? 32 : 28, paddingTop: 6 },
  placeholder: { marginVertical: 6, opacity: 0.3 },
  family: { position: 'absolute', top: 8, left: 8 },
});
