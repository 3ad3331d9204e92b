import type { StyleProp, ViewStyle } from 'react-native';
import { FloatingButton } from '../../../../components/buttons/FloatingButton';
import { ArrowLeftFill24Icon } from '../../../../design-system/icons';
import { busSpotTexts } from '../busSpotTexts';

interface BackButtonCircularV2Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A round back button that floats above the screen. */
export const BackButtonCircularV2 = ({ onPress, style }: BackButtonCircularV2Props) => (
  <FloatingButton
    onPress={onPress}
    accessibilityLabel={busSpotTexts('go_back')}
    positionStyle={style}
    style={{ borderRadius: 20 }}
    icon={<ArrowLeftFill24Icon color="darkGrey" />}
  />
);
