import { StyleSheet, View } from 'react-native';
import { OrderConfirm, OrderConfirmContent, OrderSuccessTitleAndDescription } from '@/features/ordering';
import { Event, eventTracker } from '@/foundation/analytics';
import type { SubscriptionInfo } from '@/foundation/records';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { ChangeSubscriptionUserMessageType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { BulletList, BulletStyle } from '@/ui/rows/BulletList';
import type { SubscriptionUserScreenProps } from './screens';
import { getChangeSubscriptionUserMessageType, type UpdateSubscriptionUserResponse } from './userUpdate';

type ScreenProps = SubscriptionUserScreenProps<'ChangeUserConfirm'>;
type ChangeProps = { change: ScreenProps['route']['params'] };

async function trackUserChange() {
  await eventTracker.track(Event.ChangeSubscriptionUser);
  telemetry.trackPerformed({
    feature: 'ChangedSubscriptionUserInfo',
    featureCategory: FeatureCategory.Subscription,
  });
}

/** Whether the former user loses the subscription in the app. An owner who has used it herself keeps it there. */
const isTakenAway = ({ isSubscriptionUser }: SubscriptionInfo) => !isSubscriptionUser;

/** Sends who uses the subscription, after a word about what the former user loses. */
export function ChangeUserConfirmScreen({ navigation, route }: ScreenProps) {
  const { subscription, requestData, hasInvalidSubscriptionDuplicates, onOrderSuccess, onGoBackSuccess } = route.params;
  return (
    <OrderConfirm
      navigation={navigation}
      isChange
      endpoint={api.updateSubscriptionUser(subscription.id).withMethod('PUT').withPutBody(requestData)}
      disabledConfirmButton={hasInvalidSubscriptionDuplicates}
      confirmContent={() => <Question change={route.params} />}
      confirmWithResponseData
      successContent={(response) => <Changed change={route.params} response={response} />}
      trackOrderSuccess={trackUserChange}
      handleOrderSuccess={onOrderSuccess}
      onSuccessClose={onGoBackSuccess}
    />
  );
}

function Question({ change }: ChangeProps) {
  const { subscription, requestData, initialSubscriptionUserFormData: before } = change;
  const { userWillBeReset, hasInvalidSubscriptionDuplicates } = change;
  const strings = useStrings();
  const { warning_user_reset, warning_existing_user } = strings.ChangeSubscriptionUser;
  const kind = getChangeSubscriptionUserMessageType(requestData, before);
  const { voicemail, access } = warning_user_reset;
  const lost = isTakenAway(subscription) ? [voicemail, access(before.name)] : [voicemail];
  return (
    <OrderConfirmContent
      iconType="User"
      title={
        kind === ChangeSubscriptionUserMessageType.Address
          ? strings.ChangeCustomerAddressConfirm.confirmTitle
          : strings.ChangeSubscriptionUser.title
      }
      description={strings.ChangeSubscriptionUserConfirm.confirmTitle(kind, hasInvalidSubscriptionDuplicates)}
    >
      {(userWillBeReset || hasInvalidSubscriptionDuplicates) && (
        <View style={styles.warnings}>
          {userWillBeReset && (
            <InfoBox centered title={warning_user_reset.title}>
              <BulletList bulletStyle={BulletStyle.Tick} items={lost} />
            </InfoBox>
          )}
          {hasInvalidSubscriptionDuplicates && (
            <InfoBox centered text={warning_existing_user(subscription.subscriptionTypeName ?? '')} />
          )}
        </View>
      )}
    </OrderConfirmContent>
  );
}

function Changed({ change, response }: ChangeProps & { response?: UpdateSubscriptionUserResponse }) {
  const texts = useStrings().ChangeSubscriptionUserConfirm;
  const { initialSubscriptionUserFormData: before, subscription } = change;
  return (
    <OrderSuccessTitleAndDescription
      title={texts.successTitle}
      description={texts.successDescription}
      infoMessage={
        response === 'userWasReset' && isTakenAway(subscription)
          ? texts.successUserWasReset(before.name || subscription.msisdn)
          : undefined
      }
    />
  );
}

const { md } = paddingAndMargin;

const styles = StyleSheet.create({ warnings: { marginTop: md, gap: md } });
