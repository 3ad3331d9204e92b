import { StatusBar } from 'react-native';
import { useIsScreenInFront } from '../../platform/useIsScreenInFront';

/** The phone's clock and battery in white, for a dark screen. Once that is covered, they suit what lies on top. */
export const LightStatusBar = () => (useIsScreenInFront() ? <StatusBar barStyle="light-content" /> : null);
