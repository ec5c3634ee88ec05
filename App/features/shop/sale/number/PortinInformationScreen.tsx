import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SanityComponentFactory } from '@/cms/componentPage';
import { formatDate } from '@/foundation/dates';
import { failureText } from '@/foundation/failureText';
import { DateFormatType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { AvailablePortingDate } from '@/session/queries/generated/subscriptions';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { InfoBox, InfoBoxWithRetryButton } from '@/ui/boxes/InfoBox';
import { ChangePortingTimeUI } from '../../porting/ChangePortingTimeUI';
import { DateOrTimeField } from '../../porting/DateOrTimeField';
import { chooseEarliest, findOffered, type PortingChoice } from '../../porting/portingTimes';
import { gotoNextScreenAfterNumber } from '../navigation';
import { SaleStep, StepButtons } from '../SaleStep';
import type { SaleScreenProps } from '../screens';
import { getPortingInformationScreenBullets } from './phoneSetup';
import { usePortingDates } from './usePortingDates';

const screenName = 'PortinInformationScreen';
type Props = SaleScreenProps<typeof screenName>;

/** When an existing number is moved here. */
export function PortinInformationScreen(props: Props) {
  const { OrderSubscription, ChangePortingTime, Commons } = useStrings();
  const { state: dates, error, busy, refresh } = usePortingDates(props.route.params);
  const earliest = chooseEarliest(dates);

  const draw = () => {
    if (dates && earliest) return <PortingTime {...props} dates={dates} earliest={earliest} />;
    if (busy) return <LoaderView />;
    const title = error ? failureText(error) : ChangePortingTime.errors.getAvailablePortingDatesFailed;
    return <InfoBoxWithRetryButton strings={{ title, retryButton: Commons.try_again }} onRetry={refresh} />;
  };
  return (
    <SaleStep
      navigation={props.navigation}
      testID="portinInformationScrollView"
      heading={OrderSubscription.registerForm.portingStep.heading}
    >
      {draw()}
    </SaleStep>
  );
}

type PortingTimeProps = Props & { dates: AvailablePortingDate[]; earliest: PortingChoice };

function PortingTime({ navigation, route: { params }, dates, earliest }: PortingTimeProps) {
  const { registerForm, confirm } = useStrings().OrderSubscription;
  const texts = registerForm.portingStep;
  const { portingData = { portingDate: earliest.date.date, portingTime: earliest.time } } = params;
  const choice = findOffered(dates, portingData);
  const [isChoosing, setIsChoosing] = useState(false);
  const day = choice ? formatDate(choice.date.date, DateFormatType.ShortDate) : '';
  const time = choice?.time ?? '';

  const open = () => setIsChoosing(true);
  const pick = ({ date }: AvailablePortingDate, portingTime: string) =>
    navigation.setParams({ portingData: { portingDate: date, portingTime } });
  const goOn = () => gotoNextScreenAfterNumber(navigation, { ...params, portingData });
  return (
    <>
      {choice ? texts.subHeading(day, time) : <InfoBox isOutcome text={confirm.portingTimeGone} />}
      <View style={styles.fields}>
        <DateOrTimeField label={texts.date} currentValueString={day} onPress={open} style={styles.field} />
        <DateOrTimeField label={texts.time} currentValueString={time} onPress={open} style={styles.field} />
      </View>
      {choice && <Body>{texts.portingDateDescription}</Body>}
      <WhatToDo {...params} />
      <StepButtons screenName={screenName} offering={params.offering} disabled={!choice} onNext={goOn} />
      {isChoosing && (
        <ChangePortingTimeUI
          heading={texts.heading}
          availablePortingDates={dates}
          selectedPortingDate={choice?.date}
          selectedPortingTime={choice?.time}
          portingDateAndTimeSelected={pick}
          portingTimeSelected={(pickedTime) => choice && pick(choice.date, pickedTime)}
          closeModal={() => setIsChoosing(false)}
        />
      )}
    </>
  );
}

function WhatToDo({ sanityData, buyToOther, esimSelected }: Props['route']['params']) {
  const { portingChangeLater } = useStrings().OrderSubscription.registerForm.portingStep;
  const page = sanityData.portingInformationScreen;
  if (!page) {
    return (
      <HighlightBox>
        <Body>{portingChangeLater}</Body>
      </HighlightBox>
    );
  }
  return (
    <HighlightBox important>
      <SanityComponentFactory
        id={getPortingInformationScreenBullets(buyToOther, esimSelected)}
        components={page.components}
      />
    </HighlightBox>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: paddingAndMargin.md },
  field: { flex: 1 },
});
