import { StatusBar } from 'react-native';
import { useIsScreenInFront } from '../../platform/useIsScreenInFront';

/** Makes the phone's status bar white, for dark screens. Has no effect while another screen covers this one. */
export const LightStatusBar = () => (useIsScreenInFront() ? <StatusBar barStyle="light-content" /> : null);
