import type { ComponentType } from 'react';
import {
  BicycleFill18Icon,
  BicycleOutline18Icon,
  CafeFill18Icon,
  CafeOutline18Icon,
  ChildSeatFill18Icon,
  ChildSeatOutline18Icon,
  CoffeeFill18Icon,
  CoffeeMachineFill18Icon,
  CoffeeMachineOutline18Icon,
  CoffeeOutline18Icon,
  FamilyFill18Icon,
  FamilyOutline18Icon,
  NotificationMuteFill18Icon,
  NotificationMuteOutline18Icon,
  PetAllowedFill18Icon,
  PetAllowedOutline18Icon,
  PetNotAllowedFill18Icon,
  PetNotAllowedOutline18Icon,
  StrollerFill18Icon,
  StrollerOutline18Icon,
  WheelchairFill18Icon,
  WheelchairOutline18Icon,
  WifiFill18Icon,
  WifiOutline18Icon,
} from '../../design-system/icons';

export const IconName = {
  Bicycle: 'bicycle',
  Cafe: 'cafe',
  ChildSeat: 'child-seat',
  Coffee: 'coffee',
  CoffeeMachine: 'coffee-machine',
  DogAllowed: 'dog-allowed',
  DogNotAllowed: 'dog-not-allowed',
  Family: 'family',
  NotificationOff: 'nofification-off',
  Stroller: 'stroller',
  Wheelchair: 'wheelchair',
  Wifi: 'wifi',
} as const;

export type IconName = (typeof IconName)[keyof typeof IconName];

export const ALL_ICON_NAMES = Object.values(IconName);

const ICONS: Record<IconName, { Fill: ComponentType; Outline: ComponentType }> = {
  bicycle: { Fill: BicycleFill18Icon, Outline: BicycleOutline18Icon },
  cafe: { Fill: CafeFill18Icon, Outline: CafeOutline18Icon },
  'child-seat': { Fill: ChildSeatFill18Icon, Outline: ChildSeatOutline18Icon },
  coffee: { Fill: CoffeeFill18Icon, Outline: CoffeeOutline18Icon },
  'coffee-machine': { Fill: CoffeeMachineFill18Icon, Outline: CoffeeMachineOutline18Icon },
  'dog-allowed': { Fill: PetAllowedFill18Icon, Outline: PetAllowedOutline18Icon },
  'dog-not-allowed': { Fill: PetNotAllowedFill18Icon, Outline: PetNotAllowedOutline18Icon },
  family: { Fill: FamilyFill18Icon, Outline: FamilyOutline18Icon },
  'nofification-off': { Fill: NotificationMuteFill18Icon, Outline: NotificationMuteOutline18Icon },
  stroller: { Fill: StrollerFill18Icon, Outline: StrollerOutline18Icon },
  wheelchair: { Fill: WheelchairFill18Icon, Outline: WheelchairOutline18Icon },
  wifi: { Fill: WifiFill18Icon, Outline: WifiOutline18Icon },
};

const NAMES = new Map<string, IconName>([
  ['ANIMALS_ALLOWED', IconName.DogAllowed],
  ['BIKE', IconName.Bicycle],
  ['CHILD_AND_FAMILY_CAR', IconName.Family],
  ['CHILDREN_CAR', IconName.ChildSeat],
  ['COFFEE_AND_TEA', IconName.Coffee],
  ['FREE_WIFI', IconName.Wifi],
  ['BRENK_CAFE', IconName.Cafe],
  ['QUIET_CAR', IconName.NotificationOff],
  ['STROLLER_SPACE', IconName.Stroller],
  ['VENDING_MACHINE', IconName.CoffeeMachine],
  ['WHEELCHAIR', IconName.Wheelchair],
]);

/** The icon of an on-board service by its key. */
export const mapKeyToIconName = (key: string): IconName | undefined => NAMES.get(key);

export function OnBoardServiceFillIcon({ icon }: { icon: IconName }) {
  const { Fill } = ICONS[icon];
  return <Fill />;
}

export function OnBoardServiceOutlineIcon({ icon }: { icon: IconName }) {
  const { Outline } = ICONS[icon];
  return <Outline />;
}
