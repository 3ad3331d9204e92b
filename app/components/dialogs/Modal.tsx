import { type StyleProp, View, type ViewStyle } from 'react-native';
import { isIos, isNotchPhone } from '../../core/device/device';
import { colors } from '../colors';
import { SIZES } from '../SIZES';
import { ModalLayer, type ModalLayerProps } from './ModalLayer';

interface ModalProps extends Omit<ModalLayerProps, 'style'> {
  /** Called by the backdrop and the back button. */
  onRequestClose?: (() => void) | undefined;
  /** Of the area that holds the card: its margins. */
  modalStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A white card over the screen. What it doesn't know goes to the modal layer and wins there. */
export const Modal = ({
  isVisible,
  onRequestClose,
  children,
  modalStyle,
  contentStyle,
  useNativeDriver = true,
  avoidKeyboard = isIos(),
  ...layer
}: ModalProps) => (
  <ModalLayer
    isVisible={isVisible}
    useNativeDriver={useNativeDriver}
    onBackdropPress={onRequestClose}
    onBackButtonPress={onRequestClose}
    avoidKeyboard={avoidKeyboard}
    style={[{ marginVertical: isNotchPhone() ? SIZES.LG : SIZES.SM, marginHorizontal: SIZES.XS }, modalStyle]}
    {...layer}
  >
    <View style={[{ backgroundColor: colors.white, borderRadius: 8, flexShrink: 1 }, contentStyle]}>{children}</View>
  </ModalLayer>
);
