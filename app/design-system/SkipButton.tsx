import { IconButton, type IconButtonProps } from './IconButton';
import { useTheme } from './OrbelProvider';
import { NextIcon, PreviousIcon } from './playerGlyphs';
import { playerTexts } from './playerTexts';

export type SkipButtonProps = Partial<IconButtonProps> & { direction: 'next' | 'previous' };

/** A button for the next or previous track or chapter. */
export function SkipButton({ direction, isDisabled = false, accessibilityLabel, ...props }: SkipButtonProps) {
  const { colors } = useTheme();
  const Glyph = direction === 'next' ? NextIcon : PreviousIcon;
  return (
    <IconButton
      variant="ghost"
      size="md"
      isDisabled={isDisabled}
      accessibilityLabel={accessibilityLabel || playerTexts(direction === 'next' ? 'skip_to_next' : 'skip_to_previous')}
      icon={<Glyph backgroundColor={colors[isDisabled ? 'steel' : 'darkTeal']} />}
      {...props}
    />
  );
}
