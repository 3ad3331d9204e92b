import type { ReactElement, ReactNode } from 'react';
import { Box } from '../../../design-system/Box';
import { NumericStepper } from '../../../design-system/NumericStepper';
import { Text } from '../../../design-system/Text';
import { SelectorFrame } from './SelectorFrame';

interface SelectorRowProps {
  name: string;
  icon?: ReactElement;
  count: number;
  maxValue?: number;
  onChange: (count: number) => void;
  /** Shown below the row while its count isn't zero. */
  children?: ReactNode;
}

/** A framed row with buttons to change a count. */
export const SelectorRow = ({ name, icon, count, maxValue, onChange, children }: SelectorRowProps) => (
  <SelectorFrame>
    {/* As high as the counter, so that nothing moves when the first item is added. */}
    <Box flexDirection="row" alignItems="center" gap={1} minHeight={40}>
      {icon}
      <Text variant="md" flex={1}>
        {name}
      </Text>
      <NumericStepper value={count} maxValue={maxValue} name={name} onChange={onChange} />
    </Box>
    {count > 0 ? children : null}
  </SelectorFrame>
);
