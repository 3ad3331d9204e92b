import type { ComponentType } from 'react';
import {
  CapacitySeatOutline24Icon,
  CoffeeOutline24Icon,
  FamilyOutline24Icon,
  PetNotAllowedOutline24Icon,
  PlussSeatOutline24Icon,
  RecliningSeatOutline24Icon,
  SeatNotAvailableOutline24Icon,
  Sleep6BedsOutline24Icon,
  SleepOutline24Icon,
  WagonOutline24Icon,
} from '../../../../design-system/icons';
import type { ColorName } from '../../../../design-system/theme';

type Icon = ComponentType<{ color?: ColorName }>;

const ICONS: [Icon, types: string[]][] = [
  [CoffeeOutline24Icon, ['BRENK_KOMFORT']],
  [
    SleepOutline24Icon,
    [
      'SLEEP',
      'FIRST_CLASS_SLEEP_COMPARTMENT',
      'SECOND_CLASS_BED_IN_SMALL_SLEEP_COMPARTMENT',
      'SECOND_CLASS_SMALL_SLEEP_COMPARTMENT',
    ],
  ],
  [FamilyOutline24Icon, ['BRENK_FAMILIE']],
  [PetNotAllowedOutline24Icon, ['PET_FREE']],
  [PlussSeatOutline24Icon, ['PLUSS', 'FIRST_CLASS_SEAT_SELECTION', 'FIRST_CLASS_STANDARD_SEATING']],
  [RecliningSeatOutline24Icon, ['TAVO_RECLINING_SEAT', 'GOA_KOMFORT_NATT']],
  [
    CapacitySeatOutline24Icon,
    ['SEAT_SELECTION', 'SECOND_CLASS_SEAT_SELECTION', 'SECOND_CLASS_STANDARD_SEATING', 'SECOND_CLASS_QUIET_AREA'],
  ],
  [SeatNotAvailableOutline24Icon, ['FREE_SEATING', 'SECOND_CLASS_FREE_SEATING']],
  [
    Sleep6BedsOutline24Icon,
    ['HVILE', 'SECOND_CLASS_BED_IN_LARGE_SLEEP_COMPARTMENT', 'SECOND_CLASS_LARGE_SLEEP_COMPARTMENT'],
  ],
];

export function AccommodationIcon({ type, color = 'darkGrey' }: { type: string; color?: ColorName }) {
  const [Icon] = ICONS.find(([, types]) => types.includes(type)) ?? [WagonOutline24Icon];
  return <Icon color={color} />;
}
