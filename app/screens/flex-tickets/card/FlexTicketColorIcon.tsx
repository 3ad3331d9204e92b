import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../../design-system/Box';
import { KlippekortOutline18Icon, KlippekortOutline30Icon } from '../../../design-system/icons';
import type { ColorName } from '../../../design-system/theme';

interface FlexTicketColorIconProps {
  size?: number;
  style?: StyleProp<ViewStyle>;
  color?: ColorName;
  variant?: 'sm' | 'md' | 'lg';
}

const icons = {
  sm: <KlippekortOutline18Icon color="wood" />,
  md: <KlippekortOutline30Icon color="wood" />,
  lg: <KlippekortOutline30Icon color="wood" width={60} height={60} />,
};

/** Marks tickets for a number of rides. */
export const FlexTicketColorIcon = ({
  size = 30,
  style,
  color = 'bisque',
  variant = 'sm',
}: FlexTicketColorIconProps) => (
  <Box
    width={size}
    height={size}
    borderRadius="xl"
    backgroundColor={color}
    alignItems="center"
    justifyContent="center"
    style={style}
  >
    {icons[variant]}
  </Box>
);
