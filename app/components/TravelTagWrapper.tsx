import type { ComponentProps } from 'react';
import { CancellationStatus } from '../core/travel/CancellationStatus';
import { SituationMessageSeverity } from '../core/travel/SituationMessageSeverity';
import { TravelTag } from '../design-system/TravelTag';
import { getVariant } from './getVariant';

type TravelTagProps = ComponentProps<typeof TravelTag>;

interface TravelTagWrapperProps extends Omit<TravelTagProps, 'variant' | 'deviationLevel'> {
  /** The leg's mode or submode. */
  mode: string;
  operator?: { id?: string };
  cancellationStatus?: CancellationStatus;
  situationMessageSeverity?: SituationMessageSeverity;
}

/** The travel tag of a leg, marked when the leg is cancelled or disturbed. */
export const TravelTagWrapper = ({
  mode,
  operator,
  cancellationStatus,
  situationMessageSeverity,
  ...props
}: TravelTagWrapperProps) => (
  <TravelTag
    {...props}
    variant={getVariant(mode, operator)}
    deviationLevel={getDeviationLevel(cancellationStatus, situationMessageSeverity)}
  />
);

export function getDeviationLevel(cancellationStatus?: CancellationStatus, severity?: SituationMessageSeverity) {
  if (cancellationStatus === CancellationStatus.FULLY_CANCELLED) return 'critical';
  if (cancellationStatus === CancellationStatus.PARTIALLY_CANCELLED) return 'major';
  if (severity === SituationMessageSeverity.WARN) return 'minor';
  return severity === SituationMessageSeverity.INFO ? 'info' : 'none';
}
