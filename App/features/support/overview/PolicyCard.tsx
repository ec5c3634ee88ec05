import type { ReactNode } from 'react';
import { useStrings } from '@/localization';
import { Card } from '@/ui/boxes/cards';
import { TapLinkButton } from '@/ui/rows/navigationRow';

type ButtonListCardProps = { titles: readonly { title: string; url: string }[]; testID?: string; children?: ReactNode };

export const ButtonListCard = ({ titles, testID, children }: ButtonListCardProps) => (
  <Card>
    {children}
    {titles.map(({ title, url }) => (
      <TapLinkButton key={title} label={title} url={url} testID={testID} />
    ))}
  </Card>
);

type PolicyCardProps = { rightToCancelUrl?: string; accessibilityStatementUrl?: string };

export function PolicyCard({ rightToCancelUrl, accessibilityStatementUrl }: PolicyCardProps) {
  const { CustomerService, Profile } = useStrings();
  return (
    <ButtonListCard titles={CustomerService.policy} testID="policyButton">
      {rightToCancelUrl && <TapLinkButton label={Profile.angrerett} url={rightToCancelUrl} testID="angrerett" />}
      {accessibilityStatementUrl && (
        <TapLinkButton label={Profile.accessibilityStatement} url={accessibilityStatementUrl} testID="accessibility" />
      )}
    </ButtonListCard>
  );
}
