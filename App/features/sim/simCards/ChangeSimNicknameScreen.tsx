import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { closeIfShown } from '../../../foundation/navigation';
import type { RequestError } from '../../../foundation/requestErrors';
import { showSnackbar } from '../../../foundation/snackbar';
import { useStrings } from '../../../localization';
import { api } from '../../../session/endpoints';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { FormError, FormGroup, FormGroupInput } from '../../../ui/forms/FormInput';
import { Button, ButtonType } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionContent } from '../../../ui/sections';
import type { SimScreenProps } from '../screens';

/** What the user calls a twin or data SIM; without a name it goes by its kind. */
export function ChangeSimNicknameScreen({ navigation, route }: SimScreenProps<'ChangeSimNicknameScreen'>) {
  const { msisdn, typeName, nickname: savedNickname = '', onNicknameChanged } = route.params;
  const { ReplacementSIM, ChangeSimNickname: texts, Errors } = useStrings();
  const [error, setError] = useState<string>();
  const { control, trigger, clearErrors, handleSubmit, formState } = useForm({
    defaultValues: { nickname: savedNickname },
  });
  const { isDirty, isSubmitting } = formState;

  const save = handleSubmit(async ({ nickname }) => {
    setError(undefined);
    try {
      await api.simNickNames().POST({ msisdn, nickname });
    } catch (failure) {
      setError((failure as RequestError).message || Errors.general_error);
      return;
    }
    onNicknameChanged(nickname);
    showSnackbar(texts.snackbarSaved);
    closeIfShown(navigation);
  });
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={ReplacementSIM.navbarTitle}
      render={() => (
        <Section>
          <SectionContent style={styles.content}>
            <FormGroup>
              <FormGroupInput
                {...{ control, trigger, clearErrors }}
                name="nickname"
                label={texts.placeholder(typeName)}
                maxLength={100}
                autoComplete="nickname"
                returnKeyType="done"
                clearButtonMode="always"
              />
              <FormError error={error} />
            </FormGroup>
            <Button
              type={ButtonType.Secondary}
              label={isSubmitting ? texts.buttonSaving : texts.buttonSave}
              loading={isSubmitting}
              disabled={!isDirty}
              onPress={save}
            />
          </SectionContent>
        </Section>
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg } });
