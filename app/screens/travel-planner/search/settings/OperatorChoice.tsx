import { Box } from '../../../../design-system/Box';
import { Radio, RadioGroup } from '../../../../design-system/RadioGroup';
import { Text } from '../../../../design-system/Text';
import { searchFormTexts } from '../searchFormTexts';
import { SettingsHeading } from './SettingsHeading';

/** The planner's filter for this operator's own journeys. Without a filter, it finds those of all operators. */
const ONLY_TAVO = 'TAVO_ONLY';
const ALL = 'ALL';

interface OperatorChoiceProps {
  operatorQuery: string | undefined;
  onChange: (operatorQuery: string | undefined) => void;
}

export const OperatorChoice = ({ operatorQuery = ALL, onChange }: OperatorChoiceProps) => (
  <Box gap={1.5}>
    <SettingsHeading>{searchFormTexts('operator_choice_headline')}</SettingsHeading>
    <RadioGroup
      name={searchFormTexts('operator_choice_headline')}
      value={operatorQuery}
      onChange={(chosen) => onChange(chosen === ALL ? undefined : chosen)}
    >
      <Radio value={ALL}>
        <Text variant="sm">{searchFormTexts('alternative_all_operators')}</Text>
      </Radio>
      <Radio value={ONLY_TAVO}>
        <Text variant="sm">{searchFormTexts('alternative_only_tavo')}</Text>
      </Radio>
    </RadioGroup>
  </Box>
);
