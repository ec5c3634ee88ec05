import { View } from 'react-native';
import { VarededuMood } from '../../App/foundation/vocabulary';
import { Body } from '../../App/ui/base/text';
import {
  Card,
  CardContent,
  CardFooter,
  CardHeader,
  CardInfo,
  ErrorCard,
  InnerCardBorder,
  LoaderView,
} from '../../App/ui/boxes/cards';

export function CardsSection() {
  return (
    <View>
      <Card>
        <CardHeader title="Kort med pil" onPress={() => {}} onPressAccessibilityLabel="Se detaljer" />
        <CardContent>
          <Body>Innhold</Body>
        </CardContent>
        <InnerCardBorder style={{ marginVertical: 16 }} />
        <CardInfo title="Alt i orden" message="Ingen flere oppgaver" varededuMood={VarededuMood.Smiling} />
        <CardFooter onPress={() => {}} accessibilityLabel="Se alle fakturaer">
          <Body>Se alle fakturaer</Body>
        </CardFooter>
      </Card>
      <Card>
        <CardInfo title="Med ikon" />
      </Card>
      <ErrorCard title="Forbruk" message="Vi fikk ikke hentet forbruket ditt" refetch={() => {}} />
      <LoaderView height={200} />
    </View>
  );
}
