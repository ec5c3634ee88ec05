/*
 * Puts together the two cards of portal links for one company. Each card pairs a translated label
 * with a portal page and the event to track once that page has opened; `LinksCard` does the
 * drawing and opening. The company name is needed only for the title of the voice card.
 */
import { Event } from '@/foundation/analytics';
import { useStrings } from '@/localization';
import { LinksCard } from './LinksCard';

type Company = { customerId: number; customerName: string };

/** What an administrator can do for a company in its portal. */
export const CompanyLinksCards = (company: Company) => (
  <>
    <VoiceLinksCard {...company} />
    <MbbLinksCard customerId={company.customerId} />
  </>
);

/**
 * The page ids are part of the portal's address, so they stay the same in every language, unlike
 * the labels. Each link needs an event of its own, because `LinksCard` uses the event as the React
 * key.
 */
export function VoiceLinksCard({ customerId, customerName }: Company) {
  const texts = useStrings().CompanyAdmin.voiceLinks;
  return (
    <LinksCard
      customerId={customerId}
      title={texts.title(customerName)}
      description={texts.description}
      links={[
        {
          button: texts.new_subscription.link_button,
          pageId: 'abonnement',
          trackingEvent: Event.VessaNewSubscriptionLinkOpened,
        },
        { button: texts.invoices.link_button, pageId: 'faktura', trackingEvent: Event.VessaInvoicesLinkOpened },
        { button: texts.usage.link_button, pageId: 'forbruk', trackingEvent: Event.VessaUsageLinkOpened },
        {
          button: texts.order_sim.link_button,
          pageId: 'bestill-sim-kort',
          trackingEvent: Event.VessaOrderSimLinkOpened,
        },
        {
          button: texts.change_porting.link_button,
          pageId: 'endre-porteringsdato',
          trackingEvent: Event.VessaChangePortingLinkOpened,
        },
      ]}
    />
  );
}

/**
 * Shares the page id "abonnement" with the first voice link but tracks a different event, which
 * keeps the two apart in analytics.
 */
export function MbbLinksCard({ customerId }: Pick<Company, 'customerId'>) {
  const { title, subscriptions } = useStrings().CompanyAdmin.mbbLinks;
  return (
    <LinksCard
      customerId={customerId}
      title={title}
      links={[
        {
          button: subscriptions.link_button,
          pageId: 'abonnement',
          trackingEvent: Event.VessaMbbSubscriptionsLinkOpened,
        },
      ]}
    />
  );
}
