/*
 * Lets an owner name a broadband subscription and saves the name with a PUT. The typed text is
 * local state that starts from the route's subscription; `useChange` sends it, and its `isSending`
 * and `error` steer the field, the button and the error line. When the save is done, the name is
 * written to the store and to the cached list query, and then the screen closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { closeIfShown } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import { enhancedApi } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { setSubscriptionUsername } from '@/session/state/subscriptionList';
import { useAppDispatch } from '@/session/store/store';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { DefaultInput } from '@/ui/forms/DefaultInput';
import { FormError } from '@/ui/forms/FormGroupInput';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { RegisterScreenProps } from './screens';

/**
 * The field keeps this limit through `maxLength`; the request itself sends whatever `name` holds.
 */
const longestName = 25;

/** Broadband has no person behind it; a name tells the owner which one it is. */
export function ChangeMbbUserScreen({ route, navigation }: RegisterScreenProps<'ChangeMbbUser'>) {
  const { id, name: plan, username } = route.params.subscription;
  const dispatch = useAppDispatch();
  const { navigations, screens } = useStrings().AppIntroWizard;
  const texts = screens.changeMbbUser;
  // Read from the route at the first render only, so later renders keep what is typed. Without a
  // name the field starts empty, and the button stays disabled until there is more than spaces in
  // it.
  const [name, setName] = useState(username ?? '');
  // The field can't be edited while sending, so the `name` that `onDone` writes below is the one
  // that was sent.
  const { isSending, error, run } = useChange(() => api.saveSubscriptionUserName(id).withJsonContentType().PUT(name), {
    describeFailure: () => texts.error,
    onDone() {
      // The list is held in two places, the store and the query cache. Both get the new name here,
      // so that screens reading either one agree without fetching the list again.
      dispatch(setSubscriptionUsername(id, name));
      // `undefined` is the query's argument: the intro asks for the list with none, and the change
      // has to reach that same cached list.
      acceptInQuery(enhancedApi.endpoints.getV2Subscriptionlist, undefined, [{ id, username: name }]);
      closeIfShown(navigation);
    },
  });
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={navigations.backText}
      testID="changeMbbUser"
      render={() => (
        <Section fullHeight>
          <SectionContent style={styles.content}>
            <Body bold accessibilityRole="header">
              {texts.title(plan, username)}
            </Body>
            <Body>{texts.subTitle}</Body>
            <View>
              <DefaultInput
                label={texts.inputLabel}
                value={name}
                onChangeText={setName}
                maxLength={longestName}
                editable={!isSending}
                autoFocus
                autoComplete="name"
                autoCorrect={false}
                clearButtonMode="always"
                returnKeyType="done"
                testID="nicknameInput"
              />
              <FormError error={error} />
            </View>
            <Button
              type={ButtonType.Primary}
              label={texts.confirmButton}
              loading={isSending}
              disabled={!name.trim()}
              onPress={() => run()}
              testID="saveNickname"
            />
          </SectionContent>
        </Section>
      )}
    />
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { gap: md, paddingVertical: lg } });
