// Lies over a modal's own header. The text header of modals has a close button of the same name.
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PressArea } from '../../design-system/base/PressArea';
import { CloseOutline30Icon } from '../../design-system/icons';
import { commonButtonTexts } from '../buttons/commonButtonTexts';

interface ModalCloseButtonProps {
  /** Without the button its room stays. */
  isVisible?: boolean;
  onClose: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function ModalCloseButton({ isVisible = true, onClose, containerStyle }: ModalCloseButtonProps) {
  if (!isVisible) return <View style={{ width: 36, height: 36 }} />;
  return (
    <PressArea
      feedback="dim"
      hitSlop={9}
      onPress={onClose}
      accessibilityRole="button"
      accessibilityLabel={commonButtonTexts('close_button')}
      style={containerStyle}
    >
      <CloseOutline30Icon />
    </PressArea>
  );
}
