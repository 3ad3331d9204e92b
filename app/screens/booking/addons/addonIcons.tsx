import type { ComponentType } from 'react';
import {
  BicycleOutline18Icon,
  BicycleOutline24Icon,
  BicycleOutline30Icon,
  ComfortOutline18Icon,
  ComfortOutline24Icon,
  ComfortOutline30Icon,
  HeadphonesOutline18Icon,
  HeadphonesOutline24Icon,
  HeadphonesOutline30Icon,
  LuggagePlusOutline18Icon,
  LuggagePlusOutline24Icon,
  LuggagePlusOutline30Icon,
  LuggageSpecial2Outline18Icon,
  LuggageSpecial2Outline24Icon,
  LuggageSpecial2Outline30Icon,
  WaterOutline18Icon,
  WaterOutline24Icon,
  WaterOutline30Icon,
} from '../../../design-system/icons';
import type { ColorName } from '../../../design-system/theme';

export interface AddonIconProps {
  /** 18, 24 or 30. Other sizes have no icon. */
  size: number;
  color?: ColorName;
}

type Icons = Record<number, ComponentType<{ color?: ColorName }>>;

const COMFORT: Icons = { 18: ComfortOutline18Icon, 24: ComfortOutline24Icon, 30: ComfortOutline30Icon };
const WATER: Icons = { 18: WaterOutline18Icon, 24: WaterOutline24Icon, 30: WaterOutline30Icon };
const LUGGAGE: Icons = { 18: LuggagePlusOutline18Icon, 24: LuggagePlusOutline24Icon, 30: LuggagePlusOutline30Icon };
const SPECIAL: Icons = {
  18: LuggageSpecial2Outline18Icon,
  24: LuggageSpecial2Outline24Icon,
  30: LuggageSpecial2Outline30Icon,
};
const BICYCLE: Icons = { 18: BicycleOutline18Icon, 24: BicycleOutline24Icon, 30: BicycleOutline30Icon };
const HEADPHONES: Icons = { 18: HeadphonesOutline18Icon, 24: HeadphonesOutline24Icon, 30: HeadphonesOutline30Icon };

function SizedIcon({ icons, size, color = 'darkGrey' }: AddonIconProps & { icons: Icons }) {
  const Icon = icons[size];
  return Icon ? <Icon color={color} /> : null;
}

export const ComfortPack = (props: AddonIconProps) => <SizedIcon icons={COMFORT} {...props} />;
export const BottledWater = (props: AddonIconProps) => <SizedIcon icons={WATER} {...props} />;
export const LuggagePlus = (props: AddonIconProps) => <SizedIcon icons={LUGGAGE} {...props} />;
export const LuggageSpecial = (props: AddonIconProps) => <SizedIcon icons={SPECIAL} {...props} />;
export const Bicycle = (props: AddonIconProps) => <SizedIcon icons={BICYCLE} {...props} />;
export const VoiceOfNorway = (props: AddonIconProps) => <SizedIcon icons={HEADPHONES} {...props} />;
