import type { ReactElement } from 'react';
import { Box } from '../../../design-system/Box';
import { BusFill18Icon, CarFill18Icon, TrainFill18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { ColorName } from '../../../design-system/theme';
import { renderDecimalNumber } from '../../leg-cards/renderDecimalNumber';
import type { Co2e } from './co2e';
import { co2eTexts as text } from './co2eTexts';

/** With one decimal and the unit, in the traveller's language. */
export const getKilogramText = (kilograms: number): string => text('kilograms')(renderDecimalNumber(kilograms, 1));

interface EmissionComparisonProps extends Pick<Co2e, 'own' | 'car'> {
  /** Left out for a total of several journeys. */
  mode?: Co2e['mode'];
  carIconColor?: ColorName;
}

/** The emissions of a journey and of the same trip by car, as bars on one scale. */
export function EmissionComparison({ mode, own, car, carIconColor = 'ocean' }: EmissionComparisonProps) {
  const most = Math.max(own, car);
  const OwnIcon = mode === 'BUS' ? BusFill18Icon : TrainFill18Icon;
  return (
    <Box gap={2}>
      <Bar
        icon={<OwnIcon color="primaryGreen" />}
        name={text(mode ?? 'own_way')}
        kilograms={own}
        most={most}
        color="primaryGreen"
      />
      <Bar icon={<CarFill18Icon color={carIconColor} />} name={text('CAR')} kilograms={car} most={most} color="ocean" />
    </Box>
  );
}

interface BarProps {
  icon: ReactElement;
  name: string;
  kilograms: number;
  most: number;
  color: ColorName;
}

function Bar({ icon, name, kilograms, most, color }: BarProps) {
  const amount = getKilogramText(kilograms);
  // Keeps the bar visible even for the smallest footprint.
  const width = `${most > 0 ? Math.max(2, (100 * kilograms) / most) : 2}%` as const;
  return (
    <Box accessible accessibilityRole="text" accessibilityLabel={`${name}: ${amount}`}>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={1}>
        {icon}
        <Text variant="sm" flexGrow={1}>
          {name}
        </Text>
        <Text variant="sm" fontWeight="bold">
          {amount}
        </Text>
      </Box>
      <Box marginTop={0.5} height={8} borderRadius="sm" backgroundColor="silver" overflow="hidden">
        <Box width={width} height={8} borderRadius="sm" backgroundColor={color} />
      </Box>
    </Box>
  );
}
