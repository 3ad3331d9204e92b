/*
 * Gives the taxi screens their round buttons for closing, going back and finding the traveller's
 * position, each with a fixed icon or look and a taxi text as label.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { IconButton } from '../../../design-system/IconButton';
import { ArrowLeftFill24Icon, CloseFill24Icon } from '../../../design-system/icons';
import { MyPositionButton } from '../../../travel/map/buttons/mapButtons';
import { taxiTexts } from '../taxiTexts';

interface FloatingTaxiButtonProps {
  onPress: () => void;
  /**
   * For placing the button; the position button doesn't take it.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * The caller's props are spread first, so they can't replace the variant, icon or label.
 */
export const CloseButtonTaxi = (props: FloatingTaxiButtonProps) => (
  <IconButton
    {...props}
    variant="floating"
    icon={<CloseFill24Icon />}
    accessibilityLabel={taxiTexts('accessibilityLabelCloseModalButton')}
  />
);

export const BackButtonTaxi = (props: FloatingTaxiButtonProps) => (
  <IconButton
    {...props}
    variant="floating"
    icon={<ArrowLeftFill24Icon />}
    accessibilityLabel={taxiTexts('accessibilityLabelforBackButton')}
  />
);

/**
 * Look and icon come from the general map button. Only the label belongs to the taxi screens.
 */
export const LocationButtonTaxi = ({ onPress }: Pick<FloatingTaxiButtonProps, 'onPress'>) => (
  <MyPositionButton onPress={onPress} accessibilityLabel={taxiTexts('accessibilityLabelLocationButton')} />
);
