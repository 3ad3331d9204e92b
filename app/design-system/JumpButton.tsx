import { IconButton, type IconButtonProps } from './IconButton';
import { useTheme } from './OrbelProvider';
import { BackwardIcon, ForwardIcon } from './playerGlyphs';
import { playerTexts } from './playerTexts';

export type JumpButtonProps = Partial<IconButtonProps> & { direction: 'forward' | 'backward' };

/** A button that jumps 15 seconds forward or back. */
export function JumpButton({ direction, isDisabled = false, accessibilityLabel, ...props }: JumpButtonProps) {
  const { colors } = useTheme();
  const Glyph = direction === 'forward' ? ForwardIcon : BackwardIcon;
  return (
    <IconButton
      variant="ghost"
      size="md"
      isDisabled={isDisabled}
      accessibilityLabel={
        accessibilityLabel || playerTexts(direction === 'forward' ? 'jump_forward_15_sec' : 'jump_backwards_15_sec')
      }
      icon={<Glyph backgroundColor={colors[isDisabled ? 'steel' : 'darkTeal']} />}
      {...props}
    />
  );
}
