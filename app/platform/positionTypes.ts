export interface PositionFix {
  coords: { latitude: number; longitude: number };
  /**
   * The position may be minutes old or only that of the nearest phone mast. A better one follows soon; if there is
   * none, the old position is reported again without this mark.
   */
  isRough?: boolean;
}

export const PositionErrorCode = {
  PERMISSION_DENIED: 'PERMISSION_DENIED',
  POSITION_UNAVAILABLE: 'POSITION_UNAVAILABLE',
  TIMEOUT: 'TIMEOUT',
  /** Android's location services aren't installed. */
  SERVICES_MISSING: 'SERVICES_MISSING',
  /** Android's location settings don't allow exact positions. */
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
  /** Minimum distance between two positions, in metres. */
  distanceFilter: number;
  /** Milliseconds to wait for the first position. */
  timeout: number;
  /** Maximum age of a remembered position, in milliseconds. */
  maximumAge: number;
}

export interface PositionService {
  /** Shows the phone's dialog if it may still ask. */
  requestPermission(): Promise<'granted' | 'denied'>;
  /**
   * Reports positions with high accuracy. Never calls back before it returns, nor after the returned function was
   * called.
   */
  watch(
    settings: PositionWatchSettings,
    onFix: (fix: PositionFix) => void,
    onError: (error: unknown) => void,
  ): () => void;
}
