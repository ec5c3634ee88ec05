import { formatPrice } from '@/foundation/formatting';
import { same } from '../both';

export const BillShockSetting = {
  name: same('Beløpsgrense for data i utlandet'),
};

export const BillShockSettingsScreen = {
  notAllowedReasons: {
    cannotChangePrioritySubscription: same(
      'Beløpsgrense for data i utlandet kan ikke endres når du har Sovari. Vennligst kontakt kundeservice.',
    ),
    onlyOwnerCanChange: same('Det er kun eier av abonnementet som kan endre beløpsgrense for data i utlandet'),
    subscriptionNotActive: same('Dette abonnementet er ikke aktivt. Vennligst kontakt kundeservice.'),
    insufficientRemainingCredit: same(
      'Du har for lav kreditt til å kunne endre på denne innstillingen. Kontakt kundeservice for mer informasjon.',
    ),
    cannotBeChanged: same('Beløpsgrense for data i utlandet kan ikke endres. Vennligst kontakt kundeservice.'),
  },
  permanentChange: {
    title: same('Beløpsgrense for data i utlandet'),
    infoText: same(
      'For at du skal ha kontroll på datakostnadene i utlandet, er det satt en månedlig beløpsgrense. Når databruken din når grensen, sperres data ut måneden. Du får en SMS når du nærmer deg grensen, og når sperren er aktiv.\n\nDu kan fortsette å bruke data ved å svare på SMS-en med en ny beløpsgrense, eller ved å endre beløpsgrensen under. Dette gjelder utenfor EU-sonen til tavik. I EU-sonen bruker du data som hjemme. Samtaler og SMS påvirkes ikke av sperren, og fungerer som normalt.',
    ),
    detailText: same((permanentLimit: number) => `Nåværende beløpsgrense: ${formatPrice(permanentLimit)}.`),
    confirmButtonText: same('Endre permanent grense'),
  },
  temporaryChange: {
    title: same((monthName: string) => `Midlertidig grense ut ${monthName}`),
    infoText: same(
      (permanentLimit: number) =>
        `Du kan endre beløpsgrensen ut måneden. Neste måned settes beløpsgrensen tilbake til ${formatPrice(permanentLimit)}.`,
    ),
    detailText: same(
      (temporaryLimit: number, monthName: string) =>
        `Midlertidig beløpsgrense ut ${monthName}:\n${formatPrice(temporaryLimit)}.`,
    ),
    confirmChangeButtonText: same('Endre midlertidig grense'),
    confirmSetButtonText: same('Sett en midlertidig grense'),
  },
};
