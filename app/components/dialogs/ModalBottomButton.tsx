import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isNotchPhone } from '../../core/device/device';
import { Button, type ButtonProps } from '../../design-system/Button';
import { commonButtonTexts } from '../buttons/commonButtonTexts';
import { colors } from '../colors';
import { Card } from '../layout/Card';
import { contentWidth } from '../layout/contentWidth';
import { SIZES } from '../SIZES';

interface ModalBottomButtonProps extends Omit<ButtonProps, 'children' | 'style'> {
  text?: string;
  showShadow?: boolean;
  loading?: boolean;
  disabled?: boolean;
  /** Icon to the left of the text. */
  icon?: ButtonProps['leftIcon'];
  /** Style of the area around the button. */
  style?: StyleProp<ViewStyle>;
}

/** The large button at the foot of a modal or of a step in a form. */
export function ModalBottomButton({
  text,
  showShadow = false,
  loading = false,
  disabled = false,
  icon,
  style,
  ...props
}: ModalBottomButtonProps) {
  const { bottom } = useSafeAreaInsets();
  const label = text || commonButtonTexts('close_button');
  const frameStyle = { zIndex: 1, backgroundColor: colors.blueGrey05 };
  const button = (
    <View style={[contentWidth, { paddingBottom: bottom + SIZES.MD, paddingHorizontal: SIZES.MD }, style]}>
      <Button
        variant="primary"
        size="lg"
        accessibilityLabel={label}
        leftIcon={icon}
        isLoading={loading}
        isDisabled={disabled}
        {...props}
      >
        {label}
      </Button>
    </View>
  );
  if (!isNotchPhone() || !showShadow) return <View style={frameStyle}>{button}</View>;
  return (
    <Card showTopShadow style={frameStyle}>
      {button}
    </Card>
  );
}
