import type { ComponentProps } from 'react';
import { TravelTag } from '../../design-system/TravelTag';
import { CancellationStatus } from './CancellationStatus';
import { getVariant } from './getVariant';
import { SituationMessageSeverity } from './SituationMessageSeverity';

type TravelTagProps = ComponentProps<typeof TravelTag>;

interface TravelTagWrapperProps extends Omit<TravelTagProps, 'variant' | 'deviationLevel'> {
  /** The leg's mode or submode. */
  mode: string;
  operator?: { id?: string };
  cancellationStatus?: CancellationStatus;
  situationMessageSeverity?: SituationMessageSeverity;
}

/** The tag of a leg's line, with a mark when the leg is cancelled or disrupted. */
export const TravelTagWrapper = ({
  mode,
  operator,
  cancellationStatus,
  situationMessageSeverity,
  color,
  backgroundColor,
  ...props
}: TravelTagWrapperProps) => {
  const variant = getVariant(mode, operator);
  // A replacement bus keeps its own colours: its icon could hardly be seen on the train's.
  const colors = variant === 'alt-transport' ? undefined : { color, backgroundColor };
  const deviationLevel = getDeviationLevel(cancellationStatus, situationMessageSeverity);
  return <TravelTag {...props} {...colors} variant={variant} deviationLevel={deviationLevel} />;
};

export function getDeviationLevel(cancellationStatus?: CancellationStatus, severity?: SituationMessageSeverity) {
  if (cancellationStatus === CancellationStatus.FULLY_CANCELLED) return 'critical';
  if (cancellationStatus === CancellationStatus.PARTIALLY_CANCELLED) return 'major';
  if (severity === SituationMessageSeverity.WARN) return 'minor';
  return severity === SituationMessageSeverity.INFO ? 'info' : 'none';
}
