import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PressArea } from '../../design-system/base/PressArea';
import { ArrowLeftFill24Icon } from '../../design-system/icons';
import { commonButtonTexts } from '../buttons/commonButtonTexts';

interface ModalBackButtonProps {
  isVisible?: boolean;
  onBack: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function ModalBackButton({ isVisible = true, onBack, containerStyle }: ModalBackButtonProps) {
  if (!isVisible) return <View style={{ marginRight: 17 }} />;
  return (
    <PressArea
      feedback="dim"
      onPress={onBack}
      accessibilityRole="button"
      accessibilityLabel={commonButtonTexts('go_back')}
      style={[{ margin: -18, padding: 18 }, containerStyle]}
    >
      <ArrowLeftFill24Icon />
    </PressArea>
  );
}
