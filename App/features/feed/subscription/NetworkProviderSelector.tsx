import { StyleSheet, View } from 'react-native';
import type { SubscriptionListItem } from '@/foundation/records';
import { useGetNetworkStatusQuery } from '@/session/queries/generated/network';
import { useAppSelector } from '@/session/store/store';
import { Body, Subtitle } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardContent } from '@/ui/boxes/cards';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';

type NetworkProviderSelectorProps = {
  subscription: SubscriptionListItem;
  label: string;
  body: string;
  onSwitch: (isOn: boolean) => void;
};

/** Chooses the subscription whose network the header tells about; there must be several to choose from. */
export function NetworkProviderSelector({ subscription, label, body, onSwitch }: NetworkProviderSelectorProps) {
  const statuses = useGetNetworkStatusQuery().data ?? [];
  const selectedId = useAppSelector(({ networkProviders }) => networkProviders.selectedSubscriptionById);
  const isListed = statuses.some(({ subscriptionId }) => subscriptionId === subscription.id);
  if (statuses.length < 2 || subscription.status !== 'active' || !isListed) return null;

  const isSelected = selectedId === subscription.id;
  return (
    <Card>
      <CardContent>
        <View style={styles.row}>
          <Subtitle style={styles.label}>{label}</Subtitle>
          <ToggleSwitch accessibilityLabel={label} value={isSelected} disabled={isSelected} onValueChange={onSwitch} />
        </View>
        <Body dimmed style={styles.body}>
          {body}
        </Body>
      </CardContent>
    </Card>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: sm, marginTop: md },
  label: { flex: 1 },
  body: { marginTop: sm, marginBottom: md },
});
