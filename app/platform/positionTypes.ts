/** One reading of the device's position. */
export interface PositionFix {
  coords: { latitude: number; longitude: number };
  /**
   * Where the device was some minutes ago, or no more than the next mast. Where it is now follows soon; when nobody can tell, what is
   * minutes old comes again as exact.
   */
  isRough?: boolean;
}

export const PositionErrorCode = {
  PERMISSION_DENIED: 'PERMISSION_DENIED',
  POSITION_UNAVAILABLE: 'POSITION_UNAVAILABLE',
  TIMEOUT: 'TIMEOUT',
  /** Android without its location services component. */
  SERVICES_MISSING: 'SERVICES_MISSING',
  /** Android's location settings don't allow the request. */
  SETTINGS_NOT_SATISFIED: 'SETTINGS_NOT_SATISFIED',
  INTERNAL_ERROR: 'INTERNAL_ERROR',
} as const;

export type PositionErrorCode = (typeof PositionErrorCode)[keyof typeof PositionErrorCode];

export class PositionError extends Error {
  override readonly name = 'PositionError';
  readonly code: PositionErrorCode;

  constructor(code: PositionErrorCode, message: string) {
    super(message);
    this.code = code;
  }
}

export interface PositionWatchSettings {
  /** The least movement between two fixes, in metres. */
  distanceFilter: number;
  /** How long the first fix may take, in milliseconds. */
  timeout: number;
  /** How old a remembered fix may be, in milliseconds. */
  maximumAge: number;
}

export interface PositionService {
  /** Lets the system ask the traveller, when it may. */
  requestPermission(): Promise<'granted' | 'denied'>;
  /** Reports fixes at high accuracy, never before it returns and never after the function that it gives was called. */
  watch(
    settings: PositionWatchSettings,
    onFix: (fix: PositionFix) => void,
    onError: (error: unknown) => void,
  ): () => void;
}
