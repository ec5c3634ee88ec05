import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { closeIfShown } from '@/foundation/navigation';
import { showSnackbar } from '@/foundation/snackbar';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { paddingAndMargin } from '@/ui/base/tokens';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { FormError, FormGroup, FormGroupInput } from '@/ui/forms/FormGroupInput';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SimScreenProps } from '../screens';
import { useSimNickname } from './useSimNickname';

/** What the user calls a twin or data SIM; without a name it goes by its kind. */
export function ChangeSimNicknameScreen({ navigation, route }: SimScreenProps<'ChangeSimNicknameScreen'>) {
  const { msisdn, typeName, nickname: savedNickname } = route.params;
  const { accept } = useSimNickname(msisdn, savedNickname);
  const { ReplacementSIM, ChangeSimNickname: texts } = useStrings();
  const form = useForm({ defaultValues: { nickname: savedNickname ?? '' } });
  const { handleSubmit, formState } = form;
  const { isDirty } = formState;
  const { isSending, error, run } = useChange((nickname: string) => api.simNickNames().POST({ msisdn, nickname }), {
    onDone: (_, nickname) => {
      accept(nickname);
      showSnackbar(texts.snackbarSaved);
      closeIfShown(navigation);
    },
  });
  return (
    <FormProvider {...form}>
      <ContentWrapper
        navigation={navigation}
        firstNavbarTitle={ReplacementSIM.navbarTitle}
        titleInContent
        render={() => (
          <Section>
            <SectionContent style={styles.content}>
              <FormGroup>
                <FormGroupInput
                  control={form.control}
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
                label={isSending ? texts.buttonSaving : texts.buttonSave}
                loading={isSending}
                disabled={!isDirty}
                onPress={handleSubmit(({ nickname }) => run(nickname))}
              />
            </SectionContent>
          </Section>
        )}
      />
    </FormProvider>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg } });
