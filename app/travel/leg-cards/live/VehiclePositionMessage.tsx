import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import type { VehiclePositionStatusMessage } from '../../legs/VehiclePositionStatusMessage';
import { StatusCircleIndicator } from './StatusCircleIndicator';

interface VehiclePositionMessageProps {
  status?: VehiclePositionStatusMessage | undefined;
  style?: StyleProp<ViewStyle>;
}

/** Where the vehicle is right now, in the backend's words and colour. */
export const VehiclePositionMessage = ({ status, style }: VehiclePositionMessageProps) =>
  status ? (
    <Box flexDirection="row" alignItems="flex-start" style={style}>
      <StatusCircleIndicator color={status.indicatorColor} />
      <Text variant="sm" marginLeft={1} flexShrink={1}>
        {status.message}
      </Text>
    </Box>
  ) : null;
