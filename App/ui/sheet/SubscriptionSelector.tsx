import { type ReactNode, useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SlothAnimationMemoed } from '@/artwork/SlothAnimationMemoed';
import { formatPhoneNumber } from '@/foundation/formatting';
import { getEmojiFromUserSettings, getSubscriptionDisplayName } from '@/foundation/subscriptions';
import { useStrings } from '@/localization';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { sortForDisplay } from '@/session/state/subscriptionList';
import { useColors } from '../base/appearance';
import { EmojiView } from '../base/EmojiView';
import { Body3, Subtitle, Title } from '../base/text';
import { FontWeight, paddingAndMargin, palette } from '../base/tokens';
import { ErrorMessage, InfoMessage } from '../boxes/InfoMessage';
import { AnimatedTapView } from '../controls/AnimatedTapView';
import { Loader } from '../controls/Loader';
import { Icon, IconScale } from '../icons/Icon';
import { FaintAvatar } from '../rows/Avatar';
import { SectionBorder } from '../rows/sections';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';
import { eligibleOf, type ListedSubscription, listForSelector, type SubscriptionFilter } from './subscriptionChoice';

type SubscriptionSelectorProps = Omit<BottomSheetProps, 'children'> & {
  onSelect: (subscription: ListedSubscription) => void;
  filterSubscription?: SubscriptionFilter;
  disabledIfFiltered?: boolean;
  /** Takes the only eligible subscription without asking. */
  takesOnlyOne?: boolean;
};

/** Lets the user choose the subscription that a screen is to act on. */
export function SubscriptionSelector({
  onSelect,
  filterSubscription,
  disabledIfFiltered = true,
  takesOnlyOne = false,
  visible = true,
  ...sheet
}: SubscriptionSelectorProps) {
  const { subscriptions, hasFailed, reload } = useSubscriptions();
  const listed = listForSelector(subscriptions ?? [], filterSubscription, disabledIfFiltered);
  const eligible = eligibleOf(listed);
  const onlyOne = takesOnlyOne && eligible.length === 1 ? eligible[0] : undefined;

  useEffect(() => {
    if (onlyOne) onSelect(onlyOne);
  }, [onlyOne?.id]);

  let content: ReactNode;
  if (!subscriptions) content = hasFailed ? <LoadFailure onRetry={reload} /> : <Loader style={styles.loader} />;
  else if (!eligible.length) content = <NoneEligible />;
  else content = <SubscriptionOptions listed={listed} onChoose={onSelect} />;

  return (
    <BottomSheet maxHeight="70%" {...sheet} visible={visible && !onlyOne} noBottomInsets showCloseButton>
      {content}
    </BottomSheet>
  );
}

function useSubscriptions() {
  const { data, isError, refetch } = useGetV2SubscriptionlistQuery();
  return { subscriptions: data && sortForDisplay(data), hasFailed: isError, reload: refetch };
}

const LoadFailure = ({ onRetry }: { onRetry: () => unknown }) => (
  <ErrorMessage fullHeight={false} onRetry={onRetry} style={styles.message} />
);

const NoneEligible = () => (
  <InfoMessage
    graphic={<SlothAnimationMemoed />}
    fullHeight={false}
    message={useStrings().ModalSubscriptionPicker.noEligibleSubscriptions}
    withBackButton
    style={styles.message}
  />
);

type OptionsProps = { listed: ListedSubscription[]; onChoose: (subscription: ListedSubscription) => void };

function SubscriptionOptions({ listed, onChoose }: OptionsProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <Title style={styles.title}>{useStrings().ModalSubscriptionPicker.title}</Title>
      <FlatList
        data={listed}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <SubscriptionSelectorOption subscription={item} index={index} onPress={() => onChoose(item)} />
        )}
        initialNumToRender={20}
        windowSize={5}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </>
  );
}

type OptionProps = { subscription: ListedSubscription; index: number; onPress: () => void };

function SubscriptionSelectorOption({ subscription, index, onPress }: OptionProps) {
  const { fill } = useColors();
  const { changeSubscription } = useStrings().Commons;
  const settings = useGetSettingsQuery().data?.subscriptions;
  const name = getSubscriptionDisplayName(settings, subscription, true);
  const number = formatPhoneNumber(subscription.msisdn);
  const emoji = getEmojiFromUserSettings(settings, subscription.id);
  const isDisabled = subscription.disabledForSelector;
  return (
    <AnimatedTapView
      accessibilityLabel={name === number ? number : `${name}, ${number}`}
      accessibilityHint={changeSubscription}
      disabled={isDisabled}
      onPress={onPress}
    >
      <View style={[styles.option, isDisabled && styles.disabled]}>
        {index > 0 && <SectionBorder />}
        <View style={styles.row}>
          <View style={styles.emoji}>
            {emoji ? <EmojiView content={emoji} style={{ fontSize: 25 }} /> : <FaintAvatar />}
          </View>
          <View style={styles.names}>
            <Subtitle accessibilityRole="text">{name}</Subtitle>
            <Body3>{number}</Body3>
          </View>
          {!isDisabled && (
            <View style={[styles.arrow, { backgroundColor: fill }]}>
              <Icon type="Arrow" scale={IconScale.Small} />
            </View>
          )}
        </View>
      </View>
    </AnimatedTapView>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  loader: { paddingVertical: lg },
  message: { paddingBottom: lg, backgroundColor: palette.transparent },
  title: {
    textAlign: 'center',
    fontWeight: FontWeight.Bold,
    fontSize: 21,
    lineHeight: 25.2,
    paddingBottom: md,
    paddingHorizontal: md,
  },
  option: { paddingHorizontal: md },
  disabled: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: lg, marginBottom: md },
  emoji: { minWidth: 42, paddingRight: sm, alignItems: 'center' },
  names: { flex: 1 },
  arrow: { width: 35, height: 35, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
