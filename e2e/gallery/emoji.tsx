import { lazy, Suspense, useState } from 'react';
import { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useColors } from '../../App/ui/base/appearance';
import { Body } from '../../App/ui/base/text';
import { EmojiPickerButton, PersonalEmojiView } from '../../App/ui/emoji/PersonalEmojiView';
import { Avatar } from '../../App/ui/rows/Avatar';

export const EmojiSection = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16, alignItems: 'center' }}>
    <EmojiPickerButton accessibilityLabel="No emoji" />
    <EmojiPickerButton accessibilityLabel="An emoji" emoji="🦊" />
    <EmojiPickerButton accessibilityLabel="Saving" emoji="🦊" isSaving />
    <PersonalEmojiView emoji="👩🏽‍🚀" />
    <Avatar />
  </View>
);

const EmojiSheet = lazy(async () => {
  const { EmojiBottomSheetScreen } = await import('../../App/ui/emoji/EmojiBottomSheetScreen');
  return { default: EmojiBottomSheetScreen };
});

export function EmojiScreen() {
  const [picked, setPicked] = useState<string[]>([]);
  const { background } = useColors();
  const [isOpen, setIsOpen] = useState(true);
  const params = { subscriptionId: 1, onChangeEmoji: (emoji: string) => setPicked((before) => [...before, emoji]) };
  return (
    <GestureHandlerRootView style={{ flex: 1, backgroundColor: background }}>
      <Body testID="picked">{`Picked: ${picked.join(' ')}`}</Body>
      <View style={{ position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 }}>
        <Suspense>
          {isOpen ? <EmojiSheet navigation={{ goBack: () => setIsOpen(false) }} route={{ params }} /> : null}
        </Suspense>
      </View>
    </GestureHandlerRootView>
  );
}
