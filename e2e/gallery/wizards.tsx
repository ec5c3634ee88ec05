import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Varededu } from '../../App/artwork/Varededu';
import type { BlockContent, WizardStep } from '../../App/cms/documents';
import { Body, Title } from '../../App/ui/base/text';
import { Button, ButtonType } from '../../App/ui/controls/Button';
import { EsimWizard } from '../../App/ui/pager/EsimWizard';
import { ImageCarousel } from '../../App/ui/pager/ImageCarousel';
import { WizardCarousel } from '../../App/ui/pager/WizardCarousel';
import type { WizardItem } from '../../App/ui/pager/WizardStepView';
import { withSheets } from './sheets';

const picture = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 3 2"><rect width="3" height="2" fill="${color}"/></svg>`)}`;

const pictures = ['#FFCD00', '#64BAED', '#7EBB5D'].map((color) => ({ uri: picture(color) }));

export const CarouselSection = () => <ImageCarousel images={pictures} resizeMode="contain" />;

const Face = ({ scale = 1 }: { scale?: number }) => <Varededu size={200 * scale} />;
const images = { ImageComponent: Face, DarkImageComponent: Face };

const steps: WizardItem[] = [
  { ...images, title: 'Velkommen til Tavik', text: 'Her ser du abonnement, fakturaer og tjenester på ett sted.' },
  {
    ...images,
    title: 'Er det du som betaler?',
    text: 'Da viser vi deg fakturaene også.',
    nextDisabled: true,
    renderActionButtons: ({ goToNext }) => (
      <Button type={ButtonType.Secondary} label="Ja!" onPress={goToNext} style={{ marginTop: 24 }} />
    ),
  },
  { ...images, title: 'Sjekk dekningen', text: 'Kartet hjelper deg med å plassere ruteren. '.repeat(20) },
  { ...images, title: 'Da er du i gang', text: 'God tur!' },
];

export function WizardScreen() {
  const { width } = useWindowDimensions();
  const [outcome, setOutcome] = useState('');
  if (outcome) return <Title style={{ padding: 24 }}>{outcome}</Title>;
  return (
    <WizardCarousel
      items={steps}
      itemWidth={width}
      nextText="Neste"
      finishedText="Se abonnementene"
      skipText="Hopp over"
      onContinue={() => setOutcome('Fullført')}
      onSkip={() => setOutcome('Hoppet over')}
    />
  );
}

const paragraphs = (...texts: string[]): BlockContent =>
  texts.map((text, index) => ({
    _type: 'block',
    _key: String(index),
    style: 'normal',
    children: [{ _type: 'span', _key: 'a', text, marks: [] }],
    markDefs: [],
  }));

const guide: WizardStep[] = ['Hva er eSIM?', 'Slik bestiller du', 'Slik tar du det i bruk'].map((title, index) => ({
  title: { no: title, en: title },
  image: { lightMode: { url: pictures[index]!.uri } },
  content: {
    no: paragraphs('Et eSIM er et SIM-kort som allerede ligger i telefonen.', 'Du slipper å bytte kort.'),
    en: paragraphs('An eSIM is a SIM card that is already in the phone.', 'No card needs changing.'),
  },
}));

export const GuideScreen = withSheets(() => {
  const [visible, setVisible] = useState(true);
  return (
    <View style={{ flex: 1, padding: 24 }}>
      <Body>{visible ? 'Åpen' : 'Lukket'}</Body>
      <EsimWizard visible={visible} steps={guide} closeBottomSheet={() => setVisible(false)} />
    </View>
  );
});
