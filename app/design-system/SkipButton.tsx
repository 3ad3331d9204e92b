import { createTextWithBundle } from '../core/texts/createTextWithBundle';
import { IconButton, type IconButtonProps } from './IconButton';
import { useTheme } from './OrbelProvider';
import { NextIcon, PreviousIcon } from './playerGlyphs';

const text = createTextWithBundle({
  skip_to_next: { no: 'Bytt til neste', sv: 'Hoppa till nästa', en: 'Skip to next' },
  skip_to_previous: { no: 'Bytt til forrige', sv: 'Hoppa till föregående', en: 'Skip to previous' },
});

export type SkipButtonProps = Partial<IconButtonProps> & { direction: 'next' | 'previous' };

/** To the next or the previous track or chapter. */
export function SkipButton({ direction, isDisabled = false, accessibilityLabel, ...props }: SkipButtonProps) {
  const { colors } = useTheme();
  const Glyph = direction === 'next' ? NextIcon : PreviousIcon;
  return (
    <IconButton
      variant="ghost"
      size="md"
      isDisabled={isDisabled}
      accessibilityLabel={accessibilityLabel || text(direction === 'next' ? 'skip_to_next' : 'skip_to_previous')}
      icon={<Glyph backgroundColor={colors[isDisabled ? 'steel' : 'darkTeal']} />}
      {...props}
    />
  );
}
