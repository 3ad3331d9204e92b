import { buttonTexts } from './designSystemTexts';
import { IconButton, type IconButtonProps } from './IconButton';
import { ArrowLeftFill18Icon, ArrowLeftFill24Icon } from './icons';
import type { ColorName } from './theme';

export interface HeaderButtonProps extends Omit<IconButtonProps, 'icon' | 'color'> {
  /** The icon's colour, also when the button is disabled. */
  color?: ColorName;
}

export function BackButton({ size = 'sm', variant = 'ghost', color = 'darkTeal', ...props }: HeaderButtonProps) {
  const Icon = size === 'xs' ? ArrowLeftFill18Icon : ArrowLeftFill24Icon;
  return (
    <IconButton
      accessibilityLabel={buttonTexts('back_button')}
      {...props}
      size={size}
      variant={variant}
      icon={<Icon color={color} />}
    />
  );
}
