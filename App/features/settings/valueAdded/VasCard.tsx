import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { useBriefWait } from '@/foundation/useBriefWait';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { useOwnCustomerNumber } from '@/session/store/hooks';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardHeader } from '@/ui/boxes/cards';
import { InfoBoxWithRetryButton } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { IconScale } from '@/ui/icons/Icon';
import { StatusBadge } from '@/ui/rows/Badge';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { type CustomerNumber, getBuyableServices, getShownServices, isOf } from './cardServices';
import { type KnownAddOn, useKnownAddOns } from './useKnownAddOns';
import { type ValueAddedService, ValueAddedServiceVariants } from './valueAddedService';

type VasCardProps = {
  /**
   * The customer who pays for the subscription that the feed shows. With `null` the card holds only the reader's own
   * services, and nothing to buy.
   */
  customerNumber?: CustomerNumber;
  isOwner?: boolean;
};

const openDetails = (vas: ValueAddedService) => openRoute('VasDetailScreen', { vas });

/** The customer's value-added services; an owner can manage them and buy more. */
export function VasCard({ customerNumber, isOwner = false }: VasCardProps) {
  const texts = useStrings().VAS.card;
  const own = useOwnCustomerNumber();
  const isWaiting = useBriefWait(own.isLoading);
  const isOwnAlone = customerNumber === null;
  const isAsked = !isOwnAlone || (!isWaiting && own.customerNumber !== null);
  const { state, error, busy, refresh } = api
    .getValueAddedServicesForCustomer()
    .useGet([isAsked], { preventLoadOnMount: !isAsked });
  const { know } = useKnownAddOns();
  if (state?.length === 0) return null;

  const services = (state ?? []).map(know);
  // Beside the services of another customer, only what is known to be the reader's counts as hers. Alone, all may be
  // hers until her number is known.
  const ownNumber = isOwnAlone ? own.customerNumber : (own.customerNumber ?? null);
  // A customer may have services of her own though somebody else pays for her number, such as an insurance from when
  // that was hers.
  const customerNumbers = isOwner ? [customerNumber ?? own.customerNumber] : [customerNumber, ownNumber];
  const shown = getShownServices(services, customerNumbers, isOwner);
  const isMissing = !!error && !!own.customerNumber;
  if (isOwnAlone && !shown.length && !isMissing) return null;
  const canOpen = (vas: KnownAddOn) => isOwner || !!vas.isPending || isOf(vas, ownNumber);
  const isLoading = busy || isWaiting;
  const hasOverview = !isLoading && !error && !shown.every(canOpen);
  const openOverview = () =>
    openRoute('VasOverviewScreen', { services: services.filter((vas) => vas.isActive && !canOpen(vas)) });

  const content = () => {
    if (isLoading) return <Loader />;
    if (error) {
      const errorTexts = { ...texts.error, text: texts.error.body };
      return <InfoBoxWithRetryButton strings={errorTexts} onRetry={refresh} style={styles.error} />;
    }
    return (
      <>
        <ActiveVasList services={shown} canOpen={canOpen} onPress={openDetails} />
        {isOwner && <InactiveVasList services={getBuyableServices(services)} onPress={openDetails} />}
      </>
    );
  };
  return (
    <Card testID="vasCard" style={styles.card}>
      <CardHeader
        title={texts.header}
        onPress={hasOverview ? openOverview : undefined}
        onPressAccessibilityLabel={texts.onPressAccessibilityLabel}
      />
      {content()}
    </Card>
  );
}

type VasListProps = { services: readonly KnownAddOn[]; onPress: (vas: ValueAddedService) => void };

function ActiveVasList({ services, onPress, canOpen }: VasListProps & { canOpen: (vas: KnownAddOn) => boolean }) {
  const { VAS, Commons } = useStrings();
  const { activated, noActiveVas } = VAS.card;
  const statusOf = ({ isActive, isPending }: KnownAddOn) => {
    if (isPending) return isActive ? Commons.activating : Commons.deactivating;
    return activated(isActive);
  };
  if (!services.length) {
    return (
      <Body emphasize style={styles.none}>
        {noActiveVas}
      </Body>
    );
  }
  return services.map((vas) => (
    <TapNavigationButton
      key={vas.valueAddedServiceId}
      accessible
      hideBorder
      showIcon={canOpen(vas)}
      accessibilityLabel={`${vas.name}. ${statusOf(vas)}`}
      onPress={canOpen(vas) ? () => onPress(vas) : undefined}
    >
      <View style={[styles.row, canOpen(vas) && styles.besideArrow]}>
        <Body highlight numberOfLines={1} style={styles.name}>
          {vas.name}
        </Body>
        <StatusBadge small isActive={vas.isActive} text={statusOf(vas)} />
      </View>
    </TapNavigationButton>
  ));
}

function InactiveVasList({ services, onPress }: VasListProps) {
  const { buy, campaignButton } = useStrings().VAS.card;
  if (!services.length) return null;
  const labelOf = ({ sanityId, name }: ValueAddedService) =>
    sanityId === ValueAddedServiceVariants.TavikTryggStandaloneFree3Mth ? campaignButton(name) : buy(name);
  return (
    <View style={styles.buttons}>
      {services.map((vas) => (
        <Button
          key={vas.valueAddedServiceId}
          type={ButtonType.Tertiary}
          fullWidth
          leftIcon="TavikTrygg"
          iconScale={IconScale.Small}
          label={labelOf(vas)}
          onPress={() => onPress(vas)}
        />
      ))}
    </View>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  card: { paddingBottom: md },
  error: { marginHorizontal: lg },
  none: { textAlign: 'center', paddingHorizontal: lg, paddingVertical: sm },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: sm },
  besideArrow: { marginRight: sm },
  name: { flexShrink: 1 },
  buttons: { gap: sm, marginTop: sm, paddingHorizontal: lg },
});
