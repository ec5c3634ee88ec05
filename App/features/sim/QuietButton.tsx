import { FontWeight } from '@/ui/base/tokens';
import { Button, type ButtonProps, ButtonType } from '@/ui/controls/Button';

/** For the way that most people should not take. */
export const QuietButton = (props: Pick<ButtonProps, 'label' | 'onPress'>) => (
  <Button
    {...props}
    type={ButtonType.Outline}
    fullWidth
    style={{ borderWidth: 0 }}
    textStyle={{ fontWeight: FontWeight.Regular, fontSize: 15 }}
  />
);
