import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { values } from '../../core/decoding/objects';

export const AddonType = {
  BICYCLE: 'bicycle',
  STROLLER: 'stroller',
  WHEELCHAIR: 'wheelchair',
  SMALL_ANIMAL: 'small_animal',
  LARGE_ANIMAL: 'large_animal',
} as const;
export type AddonType = (typeof AddonType)[keyof typeof AddonType];

export const addonTypes = values(AddonType);

export const AddonTypeDecoder = JsonDecoder.enumeration<AddonType>(AddonType, 'AddonType');

/** `addons` has one entry for each item, in any order. */
export const countAddonOccurrence = (addons: readonly AddonType[], type: AddonType): number =>
  addons.filter((addon) => addon === type).length;

export const numberOfBicycles = (addons: readonly AddonType[]): number =>
  countAddonOccurrence(addons, AddonType.BICYCLE);

export const isBicycleSelected = (addons: readonly AddonType[]): boolean => addons.includes(AddonType.BICYCLE);
