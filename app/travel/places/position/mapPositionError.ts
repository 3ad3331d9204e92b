import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { PositionErrorCode } from '../../../platform/positionTypes';

const STATUSES = {
  [PositionErrorCode.PERMISSION_DENIED]: 'denied',
  [PositionErrorCode.POSITION_UNAVAILABLE]: 'unavailable',
  [PositionErrorCode.TIMEOUT]: 'unavailable',
  [PositionErrorCode.SERVICES_MISSING]: 'unavailable',
  [PositionErrorCode.SETTINGS_NOT_SATISFIED]: 'denied',
  [PositionErrorCode.INTERNAL_ERROR]: 'denied',
} as const;

/** Whether the traveller has denied access to the position or it can't be found. Unknown errors are logged. */
export function mapPositionError(error: unknown): 'denied' | 'unavailable' {
  const status = STATUSES[(error as { code?: PositionErrorCode } | null | undefined)?.code as PositionErrorCode];
  if (!status) remoteLogger.error(LogSource.APP_GENERAL, 'Error reading user location.', error);
  return status ?? 'denied';
}
