import { View } from 'react-native';
import { InfoBoxType, VarededuMood } from '../../App/foundation/vocabulary';
import {
  InfoBox,
  InfoBoxWithRetryButton,
  SectionEndpointErrorWithInfoBox,
  SectionInfoBox,
} from '../../App/ui/boxes/InfoBox';
import { ErrorMessage } from '../../App/ui/boxes/InfoMessage';
import { LinkButton } from '../../App/ui/controls/links';
import { SectionError, SectionHeader, SectionLoader } from '../../App/ui/rows/sections';

export function BoxesSection() {
  return (
    <View style={{ gap: 12 }}>
      {Object.values(InfoBoxType).map((type) => (
        <InfoBox
          key={type}
          type={type}
          title={`Type ${type}`}
          text="En tekst som er lang nok til å gå over to linjer i boksen"
        >
          <LinkButton label="Les mer" />
        </InfoBox>
      ))}
      <InfoBox centered title="Centred" text="Med ikonet over teksten" />
      <InfoBoxWithRetryButton
        strings={{ title: 'Oi!', text: 'Noe gikk galt', retryButton: 'Prøv igjen' }}
        onRetry={() => {}}
      />
      <SectionInfoBox varededuMood={VarededuMood.Smiling} text="I en seksjon" />
      <SectionEndpointErrorWithInfoBox error={{ status: 'FETCH_ERROR' }} />
      <SectionError title="Section error" content="Innhold" />
      <SectionHeader heading="Section header" subheading="Subheading" />
      <SectionLoader />
      <ErrorMessage fullHeight={false} title="Error message" onRetry={() => {}} />
    </View>
  );
}
