import type { ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { EditOutline24Icon } from '../../design-system/icons';
import { PressableCard } from '../../design-system/PressableCard';
import { Text } from '../../design-system/Text';
import type { UserPlaceType } from '../../travel/places/userPlaceTitles';
import { getIllustration } from '../places/illustrations/getIllustration';

interface PlaceCardLayoutProps {
  type: UserPlaceType;
  title: string;
  /** The line below the title. */
  children: ReactNode;
  accessibilityLabel: string;
  onPress: () => void;
}

/** A card for a saved place, with picture, two lines and an edit icon. */
export const PlaceCardLayout = ({ type, title, children, accessibilityLabel, onPress }: PlaceCardLayoutProps) => (
  <PressableCard variant="floating" padding={2} accessibilityLabel={accessibilityLabel} onPress={onPress}>
    <Box flexDirection="row" alignItems="center" gap={2}>
      <Box width={52} height={52} alignItems="center" justifyContent="center">
        {getIllustration(type)}
      </Box>
      <Box flex={1}>
        <Text variant="md" fontWeight="bold" numberOfLines={1}>
          {title}
        </Text>
        {children}
      </Box>
      <EditOutline24Icon />
    </Box>
  </PressableCard>
);
