import { useStrings } from '../../../localization';
import { Card } from '../../../ui/cards';
import { TapLinkButton } from '../../../ui/navigationRow';

type PolicyCardProps = { rightToCancelUrl?: string; accessibilityStatementUrl?: string };

export function PolicyCard({ rightToCancelUrl, accessibilityStatementUrl }: PolicyCardProps) {
  const { CustomerService, Profile } = useStrings();
  const links = [
    { title: Profile.angrerett, url: rightToCancelUrl, testID: 'angrerett' },
    { title: Profile.accessibilityStatement, url: accessibilityStatementUrl, testID: 'accessibility' },
    ...CustomerService.policy.map((link) => ({ ...link, testID: 'policyButton' })),
  ];
  return (
    <Card>
      {links.map(({ title, url, testID }) =>
        url ? <TapLinkButton key={title} label={title} url={url} testID={testID} /> : null,
      )}
    </Card>
  );
}
