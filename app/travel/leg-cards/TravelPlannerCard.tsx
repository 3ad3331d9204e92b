import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import { Box } from '../../design-system/Box';

interface TravelPlannerCardProps {
  /** The colour of the bar on the left. */
  accentColor: ColorValue;
  backgroundColor?: ColorValue | undefined;
  children?: ReactNode;
}

/** The frame of a leg, with a bar in the colour of its line. */
export const TravelPlannerCard = ({ accentColor, backgroundColor, children }: TravelPlannerCardProps) => (
  <Box
    borderWidth={1}
    borderStyle="solid"
    borderColor="silver"
    borderRadius="xs"
    marginHorizontal={3}
    marginTop={2}
    padding={3}
    style={{ borderLeftWidth: 6, borderLeftColor: accentColor, backgroundColor }}
  >
    {children}
  </Box>
);
