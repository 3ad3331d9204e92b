/*
 * Draws an icon button for closing, with a default screen reader label that callers can replace.
 */
import type { HeaderButtonProps } from './BackButton';
import { buttonTexts } from './designSystemTexts';
import { IconButton } from './IconButton';
import { CloseFill18Icon, CloseFill24Icon } from './icons';

/**
 * Only `sm` gets extra press room by default, 10 on each side.
 */
export function CloseButton({
  size = 'sm',
  variant = 'ghost',
  color = 'darkTeal',
  hitSlop = size === 'sm' ? 10 : 0,
  ...props
}: HeaderButtonProps) {
  const Icon = size === 'xs' ? CloseFill18Icon : CloseFill24Icon;
  return (
    <IconButton
      accessibilityLabel={buttonTexts('close_button')}
      {...props}
      size={size}
      variant={variant}
      hitSlop={hitSlop}
      icon={<Icon color={color} />}
    />
  );
}
