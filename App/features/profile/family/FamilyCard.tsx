/*
 * Draws a compact family card whose header opens FamilyScreen. The card itself only decides
 * whether to appear: the cost section and the member list read the family query on their own, so
 * no family data is passed down.
 */
import { View } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { useGetFamilyQuery } from '@/session/queries/generated/family';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardContent, CardHeader } from '@/ui/boxes/cards';
import { FamilyListType, FamilyMemberList } from './FamilyMemberList';
import { FamilyCostSection } from './sections';

/** The family on the home feed: what it costs and who belongs to it. */
export function FamilyCard() {
  const { title, onPressAccessibilityLabel } = useStrings().Family.card;
  const { data: family } = useGetFamilyQuery(false);
  // Loading and failure look alike here: without family data the feed gets neither a loader nor an
  // error.
  if (!family) return null;
  return (
    <Card testID="familyCard">
      <CardHeader
        title={title}
        onPress={() => openRoute('FamilyScreen')}
        onPressAccessibilityLabel={onPressAccessibilityLabel}
      />
      <CardContent>
        <View style={{ marginBottom: paddingAndMargin.md }}>
          <FamilyCostSection card />
          <FamilyMemberList familyListType={FamilyListType.Role} />
        </View>
      </CardContent>
    </Card>
  );
}
