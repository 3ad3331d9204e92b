import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../../design-system/Box';
import { PersonOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { myTripsTexts } from '../myTripsTexts';

interface NumberOfPassengersProps {
  numberOfPassengers: number;
  style?: StyleProp<ViewStyle>;
}

export const NumberOfPassengers = ({ numberOfPassengers, style }: NumberOfPassengersProps) => (
  <Box flexDirection="row" alignItems="center" style={style}>
    <PersonOutline24Icon />
    <Text variant="sm" flexShrink={1} marginLeft={1}>
      {`${numberOfPassengers} ${myTripsTexts(numberOfPassengers === 1 ? 'passenger' : 'passengers')}`}
    </Text>
  </Box>
);
