import { Button, type ButtonProps, type IconElement } from './Button';

export interface IconButtonProps extends Omit<ButtonProps, 'children' | 'leftIcon' | 'rightIcon'> {
  icon: IconElement;
}

/** A button with only an icon. It needs an `accessibilityLabel`. */
export const IconButton = ({ icon, ...props }: IconButtonProps) => (
  <Button {...props} leftIcon={icon} paddingHorizontal={0} />
);
