import { NewOwnerChangeOwnership } from './NewOwnerChangeOwnership';
import type { OwnershipTransfer } from './transfer';

type TransferOfferProps = { transfer: OwnershipTransfer; subscriptionId: number; encodedid?: string };

/** What an owner hands over to the person she has named, and their yes or no. */
export const TransferOffer = ({ transfer, subscriptionId, encodedid }: TransferOfferProps) => (
  <NewOwnerChangeOwnership
    key={subscriptionId}
    transferType="merge"
    subscriptionId={subscriptionId}
    encodedid={encodedid}
    subscriptionName={transfer.subscriptionName}
    subscriptionMsisdn={transfer.subscriptionMsisdn}
    subscriptionOwner={transfer.currentOwnerName}
    subscriptionCosts={transfer.costs ?? []}
    binding={transfer.commitmentPeriod}
  />
);
