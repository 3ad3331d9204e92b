import { createTextWithBundle } from '../core/texts/createTextWithBundle';
import { IconButton, type IconButtonProps } from './IconButton';
import { useTheme } from './OrbelProvider';
import { BackwardIcon, ForwardIcon } from './playerGlyphs';

const text = createTextWithBundle({
  jump_forward_15_sec: {
    no: 'Hopp 15 sekunder fremover',
    sv: 'Hoppa 15 sekunder framåt',
    en: 'Jump 15 seconds forward',
  },
  jump_backwards_15_sec: {
    no: 'Hopp 15 sekunder tilbake',
    sv: 'Hoppa 15 sekunder bakåt',
    en: 'Jump 15 seconds backward',
  },
});

export type JumpButtonProps = Partial<IconButtonProps> & { direction: 'forward' | 'backward' };

/** 15 seconds forward or back. */
export function JumpButton({ direction, isDisabled = false, accessibilityLabel, ...props }: JumpButtonProps) {
  const { colors } = useTheme();
  const Glyph = direction === 'forward' ? ForwardIcon : BackwardIcon;
  return (
    <IconButton
      variant="ghost"
      size="md"
      isDisabled={isDisabled}
      accessibilityLabel={
        accessibilityLabel || text(direction === 'forward' ? 'jump_forward_15_sec' : 'jump_backwards_15_sec')
      }
      icon={<Glyph backgroundColor={colors[isDisabled ? 'steel' : 'darkTeal']} />}
      {...props}
    />
  );
}
