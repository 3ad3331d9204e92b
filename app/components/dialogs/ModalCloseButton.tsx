// Overlaps a modal's own header. `ModalTextHeader` has another close button of the same name.
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PressArea } from '../../design-system/base/PressArea';
import { CloseOutline30Icon } from '../../design-system/icons';
import { commonButtonTexts } from '../buttons/commonButtonTexts';

interface ModalCloseButtonProps {
  /** If false, the button is hidden but keeps its space. */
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
