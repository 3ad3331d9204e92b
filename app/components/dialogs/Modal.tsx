import { type StyleProp, View, type ViewStyle } from 'react-native';
import { isIos, isNotchPhone } from '../../core/device/device';
import { colors } from '../colors';
import { SIZES } from '../SIZES';
import { ModalLayer, type ModalLayerProps } from './ModalLayer';

interface ModalProps extends Omit<ModalLayerProps, 'style'> {
  /** Called by the backdrop and the back button. */
  onRequestClose?: (() => void) | undefined;
  /** Style of the area around the card, such as its margins. */
  modalStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A white card over the screen. Other props are passed to `ModalLayer` and override its defaults. */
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
