import type { ReactElement, ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { PressArea } from '../../design-system/base/PressArea';
import { useTheme } from '../../design-system/OrbelProvider';
import { Text } from '../../design-system/Text';
import { convertStringToFormattedTime } from '../itineraries/formatting/itineraryTimes';
import type { BikeLeg, WalkLeg } from '../legs/Leg';
import { renderDistance } from './renderDistance';

interface WalkOrBikeLegCardProps {
  leg: WalkLeg | BikeLeg;
  icon: ReactElement;
  /** Where the leg begins and how long it takes. */
  description: string;
  borderRadius: number;
  onPress: () => void;
  /** Shown at the right end. */
  children?: ReactNode;
}

/** A walk or a bike ride. */
export function WalkOrBikeLegCard({ leg, icon, description, borderRadius, onPress, children }: WalkOrBikeLegCardProps) {
  const { colors, spacing } = useTheme();
  return (
    <PressArea
      accessibilityRole="button"
      onPress={onPress}
      style={(isPressed) => ({
        flexDirection: 'row',
        alignItems: 'center',
        gap: spacing[1],
        marginHorizontal: spacing[3],
        marginTop: spacing[2],
        padding: spacing[2],
        borderWidth: 1,
        borderColor: colors.silver,
        borderRadius,
        backgroundColor: isPressed ? colors.mint : colors.white,
      })}
    >
      {icon}
      <Box flex={1}>
        <Text variant="sm">
          <Text variant="sm" fontWeight="bold">
            {convertStringToFormattedTime(leg.departureScheduled, leg.from.timezone)}
          </Text>{' '}
          {description}
          {renderDistance(leg.distanceInMetres)}
        </Text>
      </Box>
      {children}
    </PressArea>
  );
}
