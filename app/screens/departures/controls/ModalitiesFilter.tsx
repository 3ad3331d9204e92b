import { useWindowDimensions } from 'react-native';
import { getLanguage } from '../../../core/texts/currentLanguage';
import { Language } from '../../../core/texts/Language';
import { Box } from '../../../design-system/Box';
import type { LegMode } from '../../../travel/legs/LegMode';
import { TransportModeIcon } from '../../../travel/legs/TransportModeIcon';
import { departuresTexts } from '../departuresTexts';
import { ToggleTabBar } from './ToggleTabBar';

const TEXTS: Partial<Record<LegMode, Parameters<typeof departuresTexts>[0]>> = {
  BUS: 'bus',
  TRAIN: 'train',
  TRAM: 'tram',
  METRO: 'metro',
  WATER: 'water',
};
const NARROW_SCREEN = 375;
/** More tabs have no room for an icon beside the word. */
const MOST_ICONS = 3;

interface ModalitiesFilterProps {
  chosenModality: LegMode | undefined;
  availableModalities: readonly LegMode[];
  onModalitySelected: (mode: LegMode) => void;
}

export function ModalitiesFilter({ chosenModality, availableModalities, onModalitySelected }: ModalitiesFilterProps) {
  const { width } = useWindowDimensions();
  if (!chosenModality) return null;
  // The Swedish words are long.
  const hasIcons =
    getLanguage() !== Language.Swedish && width > NARROW_SCREEN && availableModalities.length <= MOST_ICONS;
  return (
    <Box marginTop={1}>
      <ToggleTabBar
        value={chosenModality}
        values={availableModalities.map((value) => {
          const key = TEXTS[value];
          return {
            value,
            text: key ? (departuresTexts(key) as string) : '',
            icon: hasIcons
              ? (isSelected: boolean) => (
                  <TransportModeIcon
                    mode={value}
                    variant={isSelected ? 'filled' : 'outline'}
                    color={isSelected ? 'white' : 'darkTeal'}
                  />
                )
              : undefined,
          };
        })}
        onChange={onModalitySelected}
      />
    </Box>
  );
}
