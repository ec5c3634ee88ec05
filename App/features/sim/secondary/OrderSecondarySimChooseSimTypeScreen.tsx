import { StyleSheet, View } from 'react-native';
import { Permission } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LinkBox } from '@/ui/boxes/LinkBox';
import { Illustration } from '@/ui/icons/Illustration';
import { SimScreen } from '../SimScreen';
import type { SimScreenProps } from '../screens';
import { getOrderProhibitMessageOrNull } from '../simCards/notAllowed';
import type { SecondarySimService } from '../simCards/simCard';
import { getPriceText } from './price';

/** What a further SIM is for decides its kind. */
export function OrderSecondarySimChooseSimTypeScreen({
  navigation,
  route,
}: SimScreenProps<'OrderSecondarySimChooseSimTypeScreen'>) {
  const { subscription, simCards, secondarySimServices, secondarySimAvailability } = route.params;
  const strings = useStrings();
  const { OrderSecondarySimChooseSimTypeScreen: texts, OrderSecondarySim } = strings;
  const { isBusinessSubscription: isBusiness, customerNumber = '' } = subscription;
  const { state: access } = api
    .hasBusinessAccess(customerNumber)
    .useGet([], { preventLoadOnMount: !isBusiness || !customerNumber });
  const find = (type: SecondarySimService['simServiceType']) => {
    const services = secondarySimServices.filter(({ simServiceType }) => simServiceType === type);
    return services.find(({ canOrderOrCancel }) => canOrderOrCancel === Permission.allowed) ?? services[0];
  };
  const twin = {
    service: find('sorbel'),
    isAvailable: secondarySimAvailability.isSorbelSimAvailable,
    name: texts.sorbelSim,
    limitReached: texts.limitReachedSorbelSim(isBusiness),
  };
  const data = {
    service: find('extraDataSim'),
    isAvailable: secondarySimAvailability.isDataSimAvailable,
    name: texts.dataSim,
    limitReached: texts.limitReachedDataSim(isBusiness),
  };
  const findRefusal = ({ service, isAvailable, name, limitReached }: typeof twin) =>
    isAvailable
      ? getOrderProhibitMessageOrNull({
          subscription,
          secondarySimService: service,
          name,
          isAdminForCustomer: access?.hasAccess,
          strings,
        })
      : limitReached;

  const uses = [
    { title: texts.sorbelSimPhoneTitle, kind: twin, orderForWatch: false },
    { title: texts.sorbelSimWatchTitle, kind: twin, orderForWatch: true },
    { title: texts.dataSimTitle, kind: data, orderForWatch: false },
  ];
  return (
    <SimScreen navigation={navigation}>
      <View style={styles.top}>
        <ThemeText variant="heading-l" accessibilityRole="header" style={styles.title}>
          {texts.title}
        </ThemeText>
        <Illustration type="NewSimCard" size={96} />
      </View>
      <View style={styles.uses}>
        <ThemeText variant="heading-xs">{texts.usage}</ThemeText>
        {uses.map(({ title, kind, orderForWatch }) => {
          const { service, name } = kind;
          const refusal = findRefusal(kind);
          return service && !refusal ? (
            <LinkBox
              key={title}
              title={title}
              description={`${name}\n${getPriceText(service, isBusiness, OrderSecondarySim)}`}
              onPress={() =>
                navigation.navigate('OrderSecondarySimScreen', {
                  subscription,
                  simCards,
                  secondarySimService: service,
                  orderForWatch,
                })
              }
            />
          ) : (
            <LinkBox key={title} disabled title={`${title} (${name})`} description={refusal ?? undefined} />
          );
        })}
      </View>
    </SimScreen>
  );
}

const { md } = paddingAndMargin;

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: md },
  title: { flex: 1 },
  uses: { gap: md },
});
