import { useWindowDimensions } from 'react-native';
import { getLanguage } from '../../../core/texts/currentLanguage';
import { Language } from '../../../core/texts/Language';
import { Box } from '../../../design-system/Box';
import type { LegMode } from '../../../travel/legs/LegMode';
import { getDisplayTextOfLegMode } from '../../../travel/legs/modalityTexts';
import { TransportModeIcon } from '../../../travel/legs/TransportModeIcon';
import { ToggleTabBar } from './ToggleTabBar';

const NARROW_SCREEN = 375;
/** With more tabs there is no space for icons. */
const MOST_ICONS = 3;

interface ModalitiesFilterProps {
  chosenModality: LegMode | undefined;
  availableModalities: readonly LegMode[];
  onModalitySelected: (mode: LegMode) => void;
}

export function ModalitiesFilter({ chosenModality, availableModalities, onModalitySelected }: ModalitiesFilterProps) {
  const { width } = useWindowDimensions();
  if (!chosenModality) return null;
  // Swedish labels are long.
  const hasIcons =
    getLanguage() !== Language.Swedish && width > NARROW_SCREEN && availableModalities.length <= MOST_ICONS;
  return (
    <Box marginTop={1}>
      <ToggleTabBar
        value={chosenModality}
        values={availableModalities.map((value) => ({
          value,
          text: getDisplayTextOfLegMode(value),
          icon: hasIcons
            ? (isSelected: boolean) => (
                <TransportModeIcon
                  mode={value}
                  variant={isSelected ? 'filled' : 'outline'}
                  color={isSelected ? 'white' : 'darkTeal'}
                />
              )
            : undefined,
        }))}
        onChange={onModalitySelected}
      />
    </Box>
  );
}
