import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/foundation/dates';
import { DateFormatType, PortingChangeResult } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { AvailablePortingDate } from '@/session/queries/generated/subscriptions';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { CardInfo } from '@/ui/boxes/cards';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { type PickerItem, StyledPicker } from '@/ui/controls/StyledPicker';
import { useSpoken } from '@/ui/controls/useSpoken';
import { FormError } from '@/ui/forms/FormGroupInput';
import { Icon } from '@/ui/icons/Icon';
import { BottomSheet, BottomSheetComponent } from '@/ui/sheet/BottomSheet';
import { SheetScrollView } from '@/ui/sheet/SheetScrollView';
import { chooseDay, getChangeErrorMessage } from './portingTimes';

export type ChangePortingTimeUIProps = {
  heading?: string;
  text?: ReactNode;
  availablePortingDates?: readonly AvailablePortingDate[];
  selectedPortingDate?: AvailablePortingDate;
  selectedPortingTime?: string;
  /** Called when the customer picks a day, with the first time of that day. */
  portingDateAndTimeSelected?: (date: AvailablePortingDate, time: string) => void;
  portingTimeSelected?: (time: string) => void;
  postSelectedPortingDate?: () => void;
  /** Runs once the sheet has slid away. */
  closeModal: () => void;
  /** Shows a loader and keeps the customer in the sheet while a request is under way. */
  isWaiting?: boolean;
  /** Why there is nothing to choose. */
  error?: string;
  /** Why the last change did not get through. */
  changeError?: string;
  /** What the operator says to the change. */
  answer?: PortingChangeResult;
  isChanging?: boolean;
  /** Draws the button to change the time, but disabled: it shows that this will be possible later. */
  notAvailableYet?: boolean;
  selectedAndCurrentDatesAreSame?: boolean;
};

/** The sheet to choose the day and time that a number is moved here. */
export class ChangePortingTimeUI extends BottomSheetComponent<ChangePortingTimeUIProps> {
  override onCloseCompleted = () => this.props.closeModal();

  override render() {
    return (
      <BottomSheet ref={this.bottomSheetRef} disableClose={this.props.isWaiting} onRequestClose={this.close}>
        <SheetScrollView style={styles.sheet}>
          <Content {...this.props} close={this.close} />
        </SheetScrollView>
      </BottomSheet>
    );
  }
}

type ContentProps = ChangePortingTimeUIProps & { close: () => unknown };

function Content(props: ContentProps) {
  const texts = useStrings().ChangePortingTime;
  const { answer } = props;
  const isAccepted = answer === PortingChangeResult.Accepted;
  useSpoken(isAccepted && texts.success.title);
  if (props.isWaiting) {
    return (
      <View style={styles.loader}>
        <Loader size="large" />
      </View>
    );
  }
  if (isAccepted) {
    return (
      <>
        <CardInfo title={texts.success.title} message={texts.success.message} />
        <Buttons {...props} />
      </>
    );
  }
  const refusal = answer === undefined ? props.error : getChangeErrorMessage(answer, texts);
  if (refusal) {
    return (
      <>
        <InfoBox isOutcome centered text={refusal} />
        <Buttons {...props} />
      </>
    );
  }
  return (
    <>
      <Heading>{props.heading}</Heading>
      {typeof props.text === 'string' ? <Body>{props.text}</Body> : props.text}
      {!props.notAvailableYet && <Pickers {...props} />}
      <FormError error={props.changeError} />
      <Buttons {...props} />
    </>
  );
}

function Heading({ children }: { children?: string }) {
  const { title } = useStrings().ChangePortingTime;
  return (
    <View style={styles.heading}>
      <Icon type="Clock" />
      <Title style={styles.title}>{children ?? title}</Title>
    </View>
  );
}

function Pickers({
  availablePortingDates: dates,
  selectedPortingDate,
  selectedPortingTime = '',
  portingDateAndTimeSelected,
  portingTimeSelected,
}: ContentProps) {
  const { picker } = useStrings().ChangePortingTime;
  const days = (dates ?? []).map(({ date }) => ({ label: formatDate(date, DateFormatType.ShortDate), value: date }));
  const pickDay = (day: string) => {
    const picked = dates?.find(({ date }) => date === day);
    if (picked) portingDateAndTimeSelected?.(picked, chooseDay(picked).time);
  };
  return (
    <View style={styles.pickers}>
      {dates && (
        <LabelledPicker
          label={picker.day}
          // While nothing is chosen the first day must not look as if it were: picking it would then change nothing.
          items={selectedPortingDate ? days : [{ label: '', value: '' }, ...days]}
          selectedValue={selectedPortingDate?.date ?? ''}
          onValueChange={pickDay}
        />
      )}
      {selectedPortingDate && (
        <LabelledPicker
          label={picker.time}
          items={selectedPortingDate.availableTimes.map((time) => ({ label: time, value: time }))}
          selectedValue={selectedPortingTime}
          onValueChange={(time) => portingTimeSelected?.(time)}
        />
      )}
    </View>
  );
}

type LabelledPickerProps = {
  label: string;
  items: PickerItem<string>[];
  selectedValue: string;
  onValueChange: (value: string) => void;
};

const LabelledPicker = ({ label, ...picker }: LabelledPickerProps) => (
  <View style={styles.picker}>
    <Body bold style={styles.pickerLabel}>
      {label}
    </Body>
    <StyledPicker {...picker} accessibilityLabel={label} />
  </View>
);

const canChange = (props: ChangePortingTimeUIProps) =>
  Boolean(props.selectedPortingDate && props.selectedPortingTime) &&
  !(props.notAvailableYet || props.isWaiting || props.error || props.selectedAndCurrentDatesAreSame);

function Buttons(props: ContentProps) {
  const { isChanging, notAvailableYet, postSelectedPortingDate, close } = props;
  const { buttons } = useStrings().ChangePortingTime;
  return (
    <View style={styles.buttons}>
      {(isChanging || notAvailableYet) && (
        <Button
          type={ButtonType.Secondary}
          fullWidth
          testID="changePortingTime"
          label={buttons.change}
          disabled={!canChange(props)}
          onPress={postSelectedPortingDate}
        />
      )}
      <Button
        type={ButtonType.Outline}
        fullWidth
        testID="closePortingTime"
        label={isChanging ? buttons.cancel : buttons.close}
        onPress={close}
      />
    </View>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  sheet: { padding: lg },
  loader: { minHeight: 200, justifyContent: 'center' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: sm, marginBottom: md },
  title: { flexShrink: 1 },
  pickers: { flexDirection: 'row', gap: md, marginTop: md },
  picker: { flex: 1 },
  pickerLabel: { textAlign: 'center' },
  buttons: { gap: md, marginTop: lg },
});
