import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, type ButtonProps, ButtonType } from '@/ui/controls/Button';

const { md } = paddingAndMargin;

/** Leads from a card to a screen of its own. */
export const CardButton = (props: Pick<ButtonProps, 'label' | 'onPress' | 'testID'>) => (
  <Button {...props} type={ButtonType.Tertiary} fullWidth style={{ marginHorizontal: md, marginBottom: md }} />
);
