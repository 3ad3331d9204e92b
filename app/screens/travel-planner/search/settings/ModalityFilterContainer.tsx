import { Box } from '../../../../design-system/Box';
import { ChoiceChip } from '../../../../design-system/ChoiceChip';
import { LegMode } from '../../../../travel/legs/LegMode';
import { getModalityText } from '../../../../travel/legs/modalityTexts';
import { TransportModeIcon } from '../../../../travel/legs/TransportModeIcon';
import { searchFormTexts } from '../searchFormTexts';
import { SettingsHeading } from './SettingsHeading';

const OFFERED_MODES = [LegMode.TRAIN, LegMode.BUS, LegMode.METRO, LegMode.TRAM, LegMode.WATER];

interface ModalityFilterContainerProps {
  /** An empty list means all modes. */
  modes: LegMode[];
  onChange: (modes: LegMode[]) => void;
}

export function ModalityFilterContainer({ modes, onChange }: ModalityFilterContainerProps) {
  const toggle = (mode: LegMode) => {
    const chosen = OFFERED_MODES.filter((offered) => modes.includes(offered) !== (offered === mode));
    onChange(chosen.length === OFFERED_MODES.length ? [] : chosen);
  };
  return (
    <Box gap={1.5}>
      <SettingsHeading>{searchFormTexts('travel_mode_choice')}</SettingsHeading>
      <Box flexDirection="row" flexWrap="wrap" gap={1}>
        <ChoiceChip size="sm" variant="base" isChecked={modes.length === 0} onChange={() => onChange([])}>
          {searchFormTexts('all')}
        </ChoiceChip>
        {OFFERED_MODES.map((mode) => {
          const icon = <TransportModeIcon mode={mode} variant="filled-small" />;
          return (
            <ChoiceChip
              key={mode}
              size="sm"
              variant="base"
              icon={{ default: icon, checked: icon }}
              isChecked={modes.includes(mode)}
              onChange={() => toggle(mode)}
            >
              {getModalityText(mode)}
            </ChoiceChip>
          );
        })}
      </Box>
    </Box>
  );
}
