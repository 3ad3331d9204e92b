import { ScrollView } from 'react-native';
import { useIsLandscape } from '../../components/layout/useOrientation';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { Text } from '../../design-system/Text';
import { favoriteTexts as text } from './favoriteTexts';
import { MobilityLandscapeA } from './illustrations/MobilityLandscapeA';

/** Tells somebody without favourites what they are good for. */
export const EmptyFavorites = ({ navigateToAddFavorite }: { navigateToAddFavorite: () => void }) => (
  <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
    <Box padding={4} alignItems="center" gap={2}>
      {useIsLandscape() ? null : <MobilityLandscapeA width="80%" />}
      <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header" marginTop={3}>
        {text('do_you_often_travel_the_same_route')}
      </Text>
      <Text variant="md" textAlign="center">
        {text('add_favorites_description')}
      </Text>
      <Button variant="secondary" size="lg" marginTop={2} onPress={navigateToAddFavorite}>
        {text('add_new_favorite')}
      </Button>
    </Box>
  </ScrollView>
);
