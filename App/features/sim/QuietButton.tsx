import { Button, type ButtonProps, ButtonType } from '../../ui/Button';
import { FontWeight } from '../../ui/base/tokens';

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
