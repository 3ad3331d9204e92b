import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../../../design-system/Box';
import {
  type AddonIconProps,
  Bicycle,
  BottledWater,
  ComfortPack,
  LuggagePlus,
  LuggageSpecial,
  VoiceOfNorway,
} from '../../addons/addonIcons';

const ICONS: Record<string, ComponentType<AddonIconProps>> = {
  1: LuggagePlus,
  24: LuggagePlus,
  6: LuggageSpecial,
  16: LuggageSpecial,
  25: LuggageSpecial,
  21: ComfortPack,
  20: BottledWater,
  139: Bicycle,
  '87a58c34-8043-4da2-8b22-d7cf24a62869': VoiceOfNorway,
};

interface AddonsIconProps {
  /** The add-on's ID. Unknown add-ons have no icon. */
  id: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export function AddonsIcon({ id, size = 30, style }: AddonsIconProps) {
  const Icon = ICONS[id];
  return Icon ? (
    <Box style={style}>
      <Icon size={size} />
    </Box>
  ) : null;
}
