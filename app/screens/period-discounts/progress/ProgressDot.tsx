import { View } from 'react-native';
import { useTheme } from '../../../design-system/OrbelProvider';
import { getProgressColors } from './getProgressColors';
import { ProgressPart, type ProgressPartProps } from './ProgressPart';

const SIZE = 8;
const LARGE = 14;

/** One trip. It is a ring while it is refundable: bought, but not travelled yet. */
export function ProgressDot({
  progress,
  progressThreshold,
  expired = false,
  refundable = false,
}: ProgressPartProps & { refundable?: boolean }) {
  const { colors } = useTheme();
  const { reached, ahead } = getProgressColors(expired);
  const disc = { width: SIZE, height: SIZE, borderRadius: SIZE / 2 };
  const ring = { backgroundColor: colors.white, borderWidth: 2, borderColor: colors[reached] };
  return (
    <ProgressPart
      progress={progress}
      progressThreshold={progressThreshold}
      style={[disc, { backgroundColor: colors[ahead] }]}
      reachedStyle={{ borderRadius: SIZE / 2, ...(refundable ? ring : { backgroundColor: colors[reached] }) }}
    />
  );
}

/** The ring by itself, for the explanation below the bar. */
export function ProgressDotRefundable({ size = 'md' }: { size?: 'md' | 'lg' }) {
  const { colors } = useTheme();
  const { reached } = getProgressColors(false);
  const width = size === 'lg' ? LARGE : SIZE;
  const ring = { backgroundColor: colors.white, borderWidth: size === 'lg' ? 3 : 2, borderColor: colors[reached] };
  return <View style={{ width, height: width, borderRadius: width / 2, ...ring }} />;
}
