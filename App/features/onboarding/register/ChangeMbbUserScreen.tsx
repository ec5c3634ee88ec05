import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '../../../localization';
import { api } from '../../../session/endpoints';
import { setSubscriptionUsername } from '../../../session/state/subscriptionList';
import { useAppDispatch } from '../../../session/store';
import { Body } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { DefaultInput } from '../../../ui/forms/DefaultInput';
import { Button, ButtonType } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionContent } from '../../../ui/sections';
import { isStillOpen } from '../addSubscription/flow';
import type { RegisterScreenProps } from './screens';

const longestName = 25;

/** Broadband has no person behind it; a name tells the owner which one it is. */
export function ChangeMbbUserScreen({ route, navigation }: RegisterScreenProps<'ChangeMbbUser'>) {
  const { subscription, onSuccess } = route.params;
  const { id, name: plan, username } = subscription;
  const dispatch = useAppDispatch();
  const { navigations, screens } = useStrings().AppIntroWizard;
  const texts = screens.changeMbbUser;
  const [name, setName] = useState(username ?? '');
  const [{ isRequesting, hasFailed }, setProgress] = useState({ isRequesting: false, hasFailed: false });

  const save = async () => {
    setProgress({ isRequesting: true, hasFailed: false });
    try {
      await api.saveSubscriptionUserName(id).withJsonContentType().PUT(name);
    } catch {
      setProgress({ isRequesting: false, hasFailed: true });
      return;
    }
    dispatch(setSubscriptionUsername(id, name));
    setProgress({ isRequesting: false, hasFailed: false });
    onSuccess();
    if (isStillOpen({ route, navigation })) navigation.goBack();
  };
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
                editable={!isRequesting}
                autoFocus
                autoComplete="name"
                autoCorrect={false}
                clearButtonMode="always"
                returnKeyType="done"
                testID="nicknameInput"
              />
              <View accessibilityLiveRegion="polite">{hasFailed && <Body error>{texts.error}</Body>}</View>
            </View>
            <Button
              type={ButtonType.Primary}
              label={texts.confirmButton}
              loading={isRequesting}
              disabled={!name}
              onPress={save}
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
