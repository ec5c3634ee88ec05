import { StyleSheet, View } from 'react-native';
import { InfoBoxType, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import {
  type ConsentDescription,
  type ConsentList,
  useGetConsentsViewconsentsQuery,
  useGetV3ConsentsQuery,
} from '@/session/queries/generated/consents';
import { retryMissing, whyMissing } from '@/session/requests/whyMissing';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { ErrorText } from '@/ui/boxes/ErrorText';
import { InfoBox, SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { useKeptQuery } from '@/ui/forms/useKeptRecord';
import { ExpandableRow } from '@/ui/rows/expandable';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { MarkdownBody } from '@/ui/text/MarkdownBody';
import type { ProfileScreenProps } from '../screens';
import { ConsentItem } from './ConsentItem';
import type { ConsentKind } from './consents';
import { UnsavedChangesGuard } from './UnsavedChangesGuard';
import { useConsentAnswers } from './useConsentAnswers';

/** What the operator may contact the customer about. */
export const ConsentsScreen = (props: ProfileScreenProps<'Consents'>) => <AnswersScreen {...props} kind="consent" />;

/** What the customer does not want to be contacted about. */
export const ReservationsScreen = (props: ProfileScreenProps<'Reservations'>) => (
  <AnswersScreen {...props} kind="reservation" />
);

type AnswersScreenProps = { kind: ConsentKind; navigation: { goBack: () => void } };

const useKindTexts = (kind: ConsentKind) => useStrings()[kind === 'consent' ? 'Consents' : 'Reservations'];

function AnswersScreen({ kind, navigation }: AnswersScreenProps) {
  const { title } = useKindTexts(kind);
  const visibility = useKeptQuery(useGetConsentsViewconsentsQuery());
  const answers = useKeptQuery(useGetV3ConsentsQuery({ definitionType: kind }));

  const drawBody = (scrollTo: (y: number) => void) => {
    if (answers.isLoading || visibility.isLoading) return <LoaderView />;
    const error = whyMissing(answers, visibility);
    if (error)
      return <SectionEndpointErrorWithInfoBox error={error} onRetry={() => retryMissing(answers, visibility)} />;
    return visibility.data && answers.data?.list?.length ? (
      <AnswersForm kind={kind} answers={answers.data} onFailure={() => scrollTo(farDown)} />
    ) : (
      <NothingToAnswer kind={kind} />
    );
  };
  return <ContentWrapper navigation={navigation} firstNavbarTitle={title} render={drawBody} />;
}

function NothingToAnswer({ kind }: { kind: ConsentKind }) {
  const { no_consents } = useKindTexts(kind);
  return (
    <View style={styles.nothing}>
      <InfoBox type={InfoBoxType.Grey} varededuMood={VarededuMood.Nervous} varededuSize={96} text={no_consents} />
    </View>
  );
}

/** Further than any list reaches, as a failure is told below the last button. */
const farDown = 100_000;

type AnswersFormProps = { kind: ConsentKind; answers: ConsentList; onFailure: () => void };

function AnswersForm({ kind, answers, onFailure }: AnswersFormProps) {
  const texts = useKindTexts(kind);
  const { items, isSaved, isSaving, error, save, change } = useConsentAnswers(kind, answers);
  return (
    <>
      <UnsavedChangesGuard isSaved={isSaved || isSaving} />
      <Description kind={kind} description={answers[`${kind}Description`]} />
      {items.map((item) => (
        <ConsentItem key={item.id} kind={kind} item={item} isSaving={isSaving} onChange={change} />
      ))}
      <Section>
        <SectionContent style={styles.save}>
          <Button
            type={ButtonType.Secondary}
            fullWidth
            label={texts.save}
            loading={isSaving}
            onPress={save}
            testID="saveChangesButton"
          />
          <ErrorText text={error} style={styles.failure} onLayout={onFailure} />
        </SectionContent>
      </Section>
    </>
  );
}

function Description({ kind, description }: { kind: ConsentKind; description?: ConsentDescription }) {
  if (!description) return null;
  const { heading, text } = description;
  return (
    <Section testID={`${kind}InfoBox`}>
      <SectionContent style={styles.description}>
        <ExpandableRow
          rowContentAccessibilityLabel={heading}
          rowContent={() => <Body bold>{heading}</Body>}
          expandableContent={() => (
            <View style={styles.explanation}>
              <MarkdownBody>{text}</MarkdownBody>
            </View>
          )}
        />
      </SectionContent>
    </Section>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  nothing: { flexGrow: 1, justifyContent: 'center', padding: lg },
  description: { paddingVertical: md },
  explanation: { paddingTop: md },
  save: { paddingVertical: lg, gap: md },
  failure: { textAlign: 'center' },
});
