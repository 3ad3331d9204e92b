import type { ColorName } from '../../../../design-system/theme';
import type { LegAddonType } from '../../../../travel/orders/journeyRecords';
import {
  type AddonIconProps,
  Bicycle,
  BottledWater,
  ComfortPack,
  LuggagePlus,
  LuggageSpecial,
  VoiceOfNorway,
} from '../../addons/addonIcons';

const ICONS: Record<LegAddonType, (props: AddonIconProps) => React.JSX.Element | null> = {
  SPECIAL_LUGGAGE: LuggageSpecial,
  COMFORT_PACKAGE: ComfortPack,
  EXTRA_LUGGAGE: LuggagePlus,
  WATER: BottledWater,
  BIKE: Bicycle,
  VOICE_OF_NORWAY_AUDIOBOOK: VoiceOfNorway,
};

/** Null for unknown add-ons. */
export function AddonIcon({ addonType, size = 30, color }: { addonType: string; size?: number; color: ColorName }) {
  const Icon = ICONS[addonType as LegAddonType];
  return Icon ? <Icon size={size} color={color} /> : null;
}
