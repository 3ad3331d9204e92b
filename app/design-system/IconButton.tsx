import { Button, type ButtonProps, type IconElement } from './Button';

export interface IconButtonProps extends Omit<ButtonProps, 'children' | 'leftIcon' | 'rightIcon'> {
  icon: IconElement;
}

/** A button that shows only an icon: give it a spoken label. */
export const IconButton = ({ icon, ...props }: IconButtonProps) => (
  <Button {...props} leftIcon={icon} paddingHorizontal={0} />
);
