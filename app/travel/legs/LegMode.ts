import { JsonDecoder } from '../../core/decoding/JsonDecoder';

export const LegMode = {
  WALK: 'WALK',
  BUS: 'BUS',
  METRO: 'METRO',
  TRAIN: 'TRAIN',
  TRAM: 'TRAM',
  WATER: 'WATER',
  AIRPLANE: 'AIRPLANE',
  TRANSFER: 'TRANSFER',
  BIKE: 'BIKE',
  /** Stands for every mode that the app doesn't know. */
  UNKNOWN: 'UNKNOWN',
} as const;

export type LegMode = (typeof LegMode)[keyof typeof LegMode];
export type PublicTransportLegMode = 'BUS' | 'METRO' | 'TRAIN' | 'TRAM' | 'WATER';

const PUBLIC_TRANSPORT: readonly string[] = [
  LegMode.BUS,
  LegMode.METRO,
  LegMode.TRAIN,
  LegMode.TRAM,
  LegMode.WATER,
] satisfies PublicTransportLegMode[];

export const isPublicTransportLegMode = (mode: string): mode is PublicTransportLegMode =>
  PUBLIC_TRANSPORT.includes(mode);

export const LegModeDecoder = JsonDecoder.failover<LegMode>(
  LegMode.UNKNOWN,
  JsonDecoder.enumeration(LegMode, 'LegModeDecoder'),
);

export const PublicTransportLegModeDecoder = LegModeDecoder.chain<PublicTransportLegMode>((mode) =>
  isPublicTransportLegMode(mode) ? JsonDecoder.succeed : JsonDecoder.fail(`${mode} is not a public transport mode`),
);

/** For services with other names for modes. Unknown ones are mostly trains. */
export function getLegModeFromTransportMode(text: string): PublicTransportLegMode {
  const mode = text.toUpperCase();
  return isPublicTransportLegMode(mode) ? mode : LegMode.TRAIN;
}

/** The vehicle-position service uses the same names for modes, but only knows public transport. */
export const mapModeToVehiclePositionModality = (mode: LegMode) => (isPublicTransportLegMode(mode) ? mode : undefined);
