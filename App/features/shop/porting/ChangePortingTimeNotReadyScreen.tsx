import { useStrings } from '@/localization';
import { ChangePortingTimeUI } from './ChangePortingTimeUI';

/** The operator has to list a new subscription before its porting time can be changed. */
export function ChangePortingTimeNotReadyScreen({ navigation }: { navigation: { goBack: () => void } }) {
  const { cannotChangeYet } = useStrings().ChangePortingTime.errors;
  return <ChangePortingTimeUI notAvailableYet text={cannotChangeYet} closeModal={() => navigation.goBack()} />;
}
