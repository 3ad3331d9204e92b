import { useTheme } from '../../../design-system/OrbelProvider';
import { getProgressColors } from './getProgressColors';
import { ProgressPart, type ProgressPartProps } from './ProgressPart';

/** Marks the start of a new level. */
export function ProgressDivider({ expired = false, ...progress }: ProgressPartProps) {
  const { colors } = useTheme();
  const { reached, ahead } = getProgressColors(expired);
  return (
    <ProgressPart
      {...progress}
      style={{ width: 2, height: 18, backgroundColor: colors[ahead] }}
      reachedStyle={{ backgroundColor: colors[reached] }}
    />
  );
}
