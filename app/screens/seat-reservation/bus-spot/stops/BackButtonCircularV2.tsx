import type { StyleProp, ViewStyle } from 'react-native';
import { FloatingButton } from '../../../../components/buttons/FloatingButton';
import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';
import { ArrowLeftFill24Icon } from '../../../../design-system/icons';

const text = createTextWithBundle({ go_back: { no: 'Gå tilbake', sv: 'Gå tillbaka', en: 'Go back' } });

interface BackButtonCircularV2Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A round way back that floats over the screen. */
export const BackButtonCircularV2 = ({ onPress, style }: BackButtonCircularV2Props) => (
  <FloatingButton
    onPress={onPress}
    accessibilityLabel={text('go_back')}
    positionStyle={style}
    style={{ borderRadius: 20 }}
    icon={<ArrowLeftFill24Icon color="darkGrey" />}
  />
);
