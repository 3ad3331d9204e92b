/*
 * Turns a mode's name into an icon, from a table with three looks for each mode. The table is also
 * the source of the type of drawable modes and of the guard that tests a plain string against
 * them. The component runs the guard before it looks anything up, so a name outside the table ends
 * in a logged warning and an empty render, not in an exception.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import {
  AirplaneFill18Icon,
  AirplaneFill24Icon,
  AirplaneOutline24Icon,
  AltTransportFill18Icon,
  AltTransportFill24Icon,
  AltTransportOutline24Icon,
  BicycleFill18Icon,
  BicycleFill24Icon,
  BicycleOutline24Icon,
  BusFill18Icon,
  BusFill24Icon,
  BusOutline24Icon,
  CarFill18Icon,
  CarFill24Icon,
  CarOutline24Icon,
  FerryFill18Icon,
  FerryFill24Icon,
  FerryOutline24Icon,
  SubwayFill18Icon,
  SubwayFill24Icon,
  SubwayOutline24Icon,
  TaxiFill18Icon,
  TaxiFill24Icon,
  TaxiOutline24Icon,
  TrainFill18Icon,
  TrainFill24Icon,
  TrainOutline24Icon,
  TramFill18Icon,
  TramFill24Icon,
  TramOutline24Icon,
  WalkFill18Icon,
  WalkFill24Icon,
  WalkOutline24Icon,
} from '../../design-system/icons';
import type { ColorName } from '../../design-system/theme';

type Variant = 'filled' | 'filled-small' | 'outline';

interface TransportModeIconProps {
  /** A leg's mode or submode, "CAR" or "TAXI". Modes without an icon draw nothing. */
  mode: string;
  variant?: Variant;
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
}

const ICONS = {
  BUS: { filled: BusFill24Icon, 'filled-small': BusFill18Icon, outline: BusOutline24Icon },
  METRO: { filled: SubwayFill24Icon, 'filled-small': SubwayFill18Icon, outline: SubwayOutline24Icon },
  TRAIN: { filled: TrainFill24Icon, 'filled-small': TrainFill18Icon, outline: TrainOutline24Icon },
  TRAM: { filled: TramFill24Icon, 'filled-small': TramFill18Icon, outline: TramOutline24Icon },
  WALK: { filled: WalkFill24Icon, 'filled-small': WalkFill18Icon, outline: WalkOutline24Icon },
  WATER: { filled: FerryFill24Icon, 'filled-small': FerryFill18Icon, outline: FerryOutline24Icon },
  CAR: { filled: CarFill24Icon, 'filled-small': CarFill18Icon, outline: CarOutline24Icon },
  TAXI: { filled: TaxiFill24Icon, 'filled-small': TaxiFill18Icon, outline: TaxiOutline24Icon },
  BIKE: { filled: BicycleFill24Icon, 'filled-small': BicycleFill18Icon, outline: BicycleOutline24Icon },
  AIRPLANE: { filled: AirplaneFill24Icon, 'filled-small': AirplaneFill18Icon, outline: AirplaneOutline24Icon },
  RAIL_REPLACEMENT_BUS: {
    filled: AltTransportFill24Icon,
    'filled-small': AltTransportFill18Icon,
    outline: AltTransportOutline24Icon,
  },
} as const;

/**
 * Derived from the table's keys, so a new row in ICONS widens this type and the guard below
 * together.
 */
export type TransportIconMode = keyof typeof ICONS;

/**
 * Object.hasOwn looks at own keys only. The `in` operator would also accept inherited names such
 * as "toString", and the narrowed type would then be untrue.
 */
export const isValidTransportIconMode = (mode: string): mode is TransportIconMode => Object.hasOwn(ICONS, mode);

export function TransportModeIcon({ mode, variant, color, style }: TransportModeIconProps) {
  // Without a variant the large filled icon is used: "BUS" alone gives BusFill24Icon, "BUS" with
  // "outline" gives BusOutline24Icon, and "TRANSFER" gives undefined.
  const Icon = isValidTransportIconMode(mode) ? ICONS[mode][variant ?? 'filled'] : undefined;
  if (Icon) return <Icon key={mode} color={color} style={style} />;
  // Runs during render, so a later render with the same unknown mode logs again. The variant is
  // logged as it was passed, thus undefined when the default applied.
  remoteLogger.warn(LogSource.TRAVEL_PLANNER, 'Missing icon for transport mode', { mode, variant, color });
  return null;
}
