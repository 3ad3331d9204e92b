/*
 * Gives the floating buttons of a map their icons and a common round shape. Each one fixes its
 * icon and passes the remaining props on to FloatingButton.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { commonButtonTexts } from '../../../components/buttons/commonButtonTexts';
import { FloatingButton } from '../../../components/buttons/FloatingButton';
import {
  ArrowLeftFill24Icon,
  PositionOutline30Icon,
  SatelliteOutline24Icon,
  SettingsX2Outline30Icon,
} from '../../../design-system/icons';

interface MapButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel: string;
}

/**
 * Comes first in the style arrays below, so a caller's own borderRadius wins over it.
 */
const ROUND = { borderRadius: 20 };

interface SatelliteMapButtonProps extends MapButtonProps {
  positionStyle?: StyleProp<ViewStyle>;
}

/**
 * The style is taken out of the props before they are spread. Left in, it would replace the array
 * and the button would lose its round corners.
 */
export const SatelliteMapButton = ({ style, ...props }: SatelliteMapButtonProps) => (
  <FloatingButton icon={<SatelliteOutline24Icon />} style={[ROUND, style]} {...props} />
);

/**
 * The accessibility label is required from the caller, as the button shows an icon and no text.
 */
export const MapSettingsButton = ({ style, ...props }: MapButtonProps) => (
  <FloatingButton icon={<SettingsX2Outline30Icon />} style={[ROUND, style]} {...props} />
);

/** Moves the map back to the traveller's position. */
export const MyPositionButton = ({ style, ...props }: MapButtonProps) => (
  <FloatingButton icon={<PositionOutline30Icon />} style={[ROUND, style]} {...props} />
);

/** The back button of a map without a header. */
export const BackButtonCircular = (props: Pick<SatelliteMapButtonProps, 'onPress' | 'positionStyle'>) => (
  <FloatingButton
    icon={<ArrowLeftFill24Icon />}
    style={ROUND}
    accessibilityLabel={commonButtonTexts('go_back')}
    {...props}
  />
);
