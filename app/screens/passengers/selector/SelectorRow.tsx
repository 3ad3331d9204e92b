import type { ReactElement, ReactNode } from 'react';
import { Box, Text } from '../../../design-system';
import { NumericStepper } from '../../../design-system/NumericStepper';
import { SelectorFrame } from './SelectorFrame';

interface SelectorRowProps {
  name: string;
  icon?: ReactElement;
  count: number;
  maxValue?: number;
  onChange: (count: number) => void;
  /** Stands below while something is counted. */
  children?: ReactNode;
}

/** A framed row that counts. */
export const SelectorRow = ({ name, icon, count, maxValue, onChange, children }: SelectorRowProps) => (
  <SelectorFrame>
    <Box flexDirection="row" alignItems="center" gap={1}>
      {icon}
      <Text variant="md" flex={1}>
        {name}
      </Text>
      <NumericStepper value={count} maxValue={maxValue} name={name} onChange={onChange} />
    </Box>
    {count > 0 ? children : null}
  </SelectorFrame>
);
