import type { ReactNode } from 'react';
import { Box } from '../../../design-system/Box';
import { NumericStepper } from '../../../design-system/NumericStepper';
import { Text } from '../../../design-system/Text';

interface SelectorRowProps {
  name: string;
  count: number;
  maxValue?: number;
  onChange: (count: number) => void;
  /** Stands below while something is counted. */
  children?: ReactNode;
}

/** A framed row that counts. */
export const SelectorRow = ({ name, count, maxValue, onChange, children }: SelectorRowProps) => (
  <Box backgroundColor="white" borderWidth={1} borderStyle="solid" borderColor="silver" borderRadius="sm" padding={2}>
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <Text variant="md" flex={1}>
        {name}
      </Text>
      <NumericStepper value={count} maxValue={maxValue} name={name} onChange={onChange} />
    </Box>
    {count > 0 && children}
  </Box>
);
