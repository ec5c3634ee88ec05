import { StyleSheet, View } from 'react-native';
import { createListItem } from '@/cms/InfoList';
import { LocalizedRichText } from '@/cms/RichText';
import {
  getOrderConfirmMontlyCost,
  OrderConfirm,
  OrderConfirmProductContent,
  OrderSuccessHeader,
  useOrderConfirmTerms,
  useTermsCheck,
} from '@/features/ordering';
import { useStrings, useTranslate } from '@/localization';
import { apiUrls } from '@/session/requests/apiUrls';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import type { ValueAddedScreenProps, ValueAddedScreens } from './screens';
import { noteAddOn } from './useKnownAddOns';

type Params = ValueAddedScreens['OrderVasConfirmScreen'];

/** Orders a value-added service, or cancels one that the customer has. */
export function OrderVasConfirmScreen({ navigation, route }: ValueAddedScreenProps<'OrderVasConfirmScreen'>) {
  const { vas, sanityItems, replacementMap, onGoBack } = route.params;
  const { VAS, OrderConfirm: sheet } = useStrings();
  const { cancelButton, errorDueToConflict } = VAS.order;
  const translate = useTranslate();
  const terms = useOrderConfirmTerms(vas);
  const isOrdering = !vas.isActive;
  const termsCheck = useTermsCheck({ isNeeded: isOrdering });
  const disclaimer = sanityItems?.confirmDisclaimer?.description;

  return (
    <OrderConfirm
      navigation={navigation}
      isChange={!isOrdering}
      alwaysFullscreen={isOrdering}
      url={(isOrdering ? apiUrls.orderValueAddedService : apiUrls.cancelValueAddedService)(vas.valueAddedServiceId)}
      confirmContent={(loading) => (
        <OrderConfirmProductContent
          title={translate(sanityItems?.confirmTitle)}
          offeringCost={getOrderConfirmMontlyCost(vas, false, !isOrdering)}
          disclaimers={disclaimer ? [createListItem(disclaimer, 'TavikTrygg', 0.6, replacementMap)] : []}
          hideTerms={!isOrdering}
          terms={terms}
          {...termsCheck.box}
          isLoading={loading}
        />
      )}
      successContent={() => <OrderSuccess sanityItems={sanityItems} replacementMap={replacementMap} />}
      confirmButtonLabel={translate(sanityItems?.confirmActionButtonLabel)}
      cancelButtonLabel={isOrdering ? cancelButton : sheet.goBackButton}
      {...termsCheck.button}
      customErrorDueToConflict={errorDueToConflict}
      handleOrderSuccess={() => noteAddOn(vas, isOrdering)}
      onSuccessClose={onGoBack}
    />
  );
}

function OrderSuccess({ sanityItems, replacementMap }: Pick<Params, 'sanityItems' | 'replacementMap'>) {
  const translate = useTranslate();
  const { varededuMood, successTitle, summary, successDisclaimer } = sanityItems ?? {};
  return (
    <View style={styles.success}>
      <OrderSuccessHeader varededuMood={varededuMood} title={translate(successTitle)} />
      {summary && <LocalizedRichText content={summary} replacementMap={replacementMap} textStyle={styles.summary} />}
      {successDisclaimer && (
        <InfoBox
          centered
          title={successDisclaimer.title}
          text={successDisclaimer.description}
          replacementMap={replacementMap}
          varededuMood={successDisclaimer.varededuMood}
          type={successDisclaimer.infoBoxType}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  success: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: paddingAndMargin.lg },
  summary: { textAlign: 'center' },
});
