/*
 * Draws a card of buttons that open portal pages for a customer. A press requests a one-time code,
 * builds the sign-in address from it and hands that address to `openUrl`; the link's event is
 * tracked only if opening succeeded. Nothing is requested before a press.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { type Event, eventTracker } from '@/foundation/analytics';
import { logger } from '@/foundation/logger';
import { openUrl } from '@/foundation/openUrl';
import { signInAddress } from '@/foundation/signInAddress';
import { api } from '@/session/requests/endpoints';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardHeader } from '@/ui/boxes/cards';
import { ButtonType } from '@/ui/controls/Button';
import { ExternalLinkButton } from '@/ui/controls/links';

export interface CompanyLink {
  button: string;
  /** Names the page of the portal. */
  pageId: string;
  /**
   * Also serves as the key of the button, so it must be unique within a card.
   */
  trackingEvent: Event;
}

type LinksCardProps = { customerId: number; title: string; description?: string; links: readonly CompanyLink[] };

/** Pages of the companies' own portal, which open with the user signed in. */
export const LinksCard = ({ customerId, title, description, links }: LinksCardProps) => (
  <Card>
    <CardHeader title={title}>{description ? <Body>{description}</Body> : null}</CardHeader>
    <View style={{ paddingHorizontal: paddingAndMargin.lg, paddingBottom: paddingAndMargin.md }}>
      {links.map((link) => (
        <CompanyLinkButton key={link.trackingEvent} customerId={customerId} link={link} />
      ))}
    </View>
  </Card>
);

/** Without a code the portal asks the user to sign in. */
async function getOtac(customerId: number): Promise<string> {
  // Awaited inside the `try`, so that a rejected request is caught here and not by the caller.
  try {
    return (await api.getOneTimeAccessCode(customerId).GET())?.otac ?? '';
  } catch (error) {
    // Logged but not thrown on: a failed request must not keep the portal from opening.
    logger.error(error, { message: 'Error fetching OTAC' });
    return '';
  }
}

const getPortalAddress = async (customerId: number, { pageId }: CompanyLink): Promise<string> =>
  signInAddress({ customerId, page: pageId, otac: await getOtac(customerId) });

/**
 * Each button holds its own busy state, so one that is opening doesn't block its neighbours.
 */
export function CompanyLinkButton({ customerId, link }: { customerId: number; link: CompanyLink }) {
  const [isBusy, setIsBusy] = useState(false);
  const open = async () => {
    setIsBusy(true);
    // `openUrl` gets the promise of the address, not the finished address, so the wait for the
    // code happens within this call.
    if (await openUrl(getPortalAddress(customerId, link), { counted: false })) eventTracker.track(link.trackingEvent);
    setIsBusy(false);
  };
  return (
    <ExternalLinkButton
      type={ButtonType.Tertiary}
      fullWidth
      label={link.button}
      loading={isBusy}
      disabled={isBusy}
      onPress={open}
      style={{ marginBottom: paddingAndMargin.sm }}
    />
  );
}
