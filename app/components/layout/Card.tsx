import { View, type ViewProps } from 'react-native';
import { isAndroid, isOlderThanLollipop } from '../../core/device/device';
import { colors } from '../colors';

const CARD_ELEVATION = 10;
const CARD_FLAT_ELEVATION = 2;
const CARD_CORNER_RADIUS = 4;

export interface CardProps extends ViewProps {
  /** Square corners and a low shadow. */
  flat?: boolean;
  /** Leaves space for the upper part of Android's shadow. */
  showTopShadow?: boolean;
}

export function Card({ flat = false, showTopShadow = false, style, ...props }: CardProps) {
  return <View {...props} style={[getCardStyle(flat, showTopShadow), style]} />;
}

function getCardStyle(isFlat: boolean, showTopShadow: boolean) {
  const elevation = isFlat ? CARD_FLAT_ELEVATION : CARD_ELEVATION;
  return {
    backgroundColor: colors.white,
    borderRadius: isFlat ? 0 : CARD_CORNER_RADIUS,
    marginTop: isAndroid() && showTopShadow ? 6 : 0,
    elevation,
    ...(!isAndroid() && {
      shadowColor: colors.shadowColor,
      shadowOpacity: 1,
      shadowRadius: elevation,
      shadowOffset: { width: 0, height: elevation },
    }),
    ...(isOlderThanLollipop() && { borderWidth: 0.5, borderColor: colors.blueGrey80 }),
  };
}
