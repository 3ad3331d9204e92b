import { View } from 'react-native';
import { TransportModeIcon } from '../../legs/TransportModeIcon';
import { getIconX, getIconXOfSeveral, ICON_Y } from './labelGeometry';

/** Icons are separate views on top of the label's drawing. */
const MapIcon = ({ mode, x }: { mode: string; x: number }) => (
  <View style={{ position: 'absolute', left: x, top: ICON_Y }}>
    <TransportModeIcon mode={mode} variant="filled" color="white" />
  </View>
);

export const getTransportModeIcon = (text: string, mode: string) => <MapIcon mode={mode} x={getIconX(text)} />;

export const getMultipleTransportModeIcons = (modes: string[], text: string) =>
  modes.map((mode, index) => <MapIcon key={mode} mode={mode} x={getIconXOfSeveral(text, index)} />);

/** The icon before the word for arrival. */
export const getWalkIconOfArrival = (iconX: number, mode: string) => <MapIcon mode={mode} x={iconX} />;
