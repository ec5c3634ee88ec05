import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import type { GiftingContext } from '@/foundation/vocabulary';

/** The screens around data gifts, with what each is told. */
export type GiftingScreens = {
  Gifting: { subscriptionId?: number } | undefined;
  GiftingConfirm: {
    donorSubscriptionId: number;
    donorName: string;
    recipientName?: string | null;
    /** Missing when none of a contact's numbers may receive data. */
    recipientMsisdn?: string;
    /** When the recipient is one of the user's own subscriptions. */
    recipientSubscriptionId?: number;
    /** The question for the amount, up to the recipient's name. */
    howMuchLabel: ReactNode;
    /** Whether the recipient may receive data. */
    isValid: boolean;
    giftingChoiceType?: GiftingContext;
    /** Bytes. */
    remainingGiftableData: number;
  };
  GiftingRequest: { subscriptionId?: number } | undefined;
  GiftingRequestSuccessScreen: undefined;
  /** Opened by links, so the numbers can be anything. */
  GiftingReply: { requesterMsisdn?: unknown; donorMsisdn?: unknown } | undefined;
  PilvoGiftingScreen: undefined;
};

export type GiftingScreenProps<Name extends keyof GiftingScreens> = NativeStackScreenProps<GiftingScreens, Name>;
