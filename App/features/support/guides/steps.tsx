import { View } from 'react-native';
import { useLocalized, useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ImageCarousel } from '@/ui/pager/ImageCarousel';
import { MarkdownBody } from '@/ui/text/MarkdownBody';
import { setupGuide } from './pictures';

/** The steps carry their own numbers and line breaks. */
export const joinSteps = (steps: Readonly<Record<number, string>>): string => Object.values(steps).join('');

type ChapterProps = {
  title: string;
  pictures?: keyof (typeof setupGuide)['en-US'];
  steps: Readonly<Record<number, string>>;
};

/** One thing to set up on an iPhone. */
export function Chapter({ title, pictures, steps }: ChapterProps) {
  const language = useLocalized().getLanguage();
  return (
    <View>
      <MarkdownBody>{title}</MarkdownBody>
      {pictures && (
        <View style={{ marginBottom: paddingAndMargin.lg }}>
          <ImageCarousel images={setupGuide[language][pictures]} resizeMode="contain" />
        </View>
      )}
      <MarkdownBody>{joinSteps(steps)}</MarkdownBody>
    </View>
  );
}

export function UpgradeIosForVolteSteps() {
  const { upgradeIosForVolteDescription, upgradeIosForVoLTESteps } = useStrings().VoLTESetupGuide;
  return <Chapter title={upgradeIosForVolteDescription} pictures="upgradeIos" steps={upgradeIosForVoLTESteps} />;
}

export function VolteSetupDescriptionSteps() {
  const { activationDescription, activationSteps } = useStrings().VoLTESetupGuide;
  return <Chapter title={activationDescription} pictures="volteSetupActivate" steps={activationSteps} />;
}
