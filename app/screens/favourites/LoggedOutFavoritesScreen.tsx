import { MenuStackRoute } from '../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { FavouriteOutline24Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';
import { FavoritesFrame } from './FavoritesFrame';
import { favoriteTexts } from './favoriteTexts';

export function LoggedOutFavoritesScreen() {
  const navigation = useNavigation();
  return (
    <FavoritesFrame>
      <Box flex={1} alignItems="center" justifyContent="center" padding={4} gap={2}>
        <FavouriteOutline24Icon />
        <Text variant="md" color="dimGrey" textAlign="center">
          {favoriteTexts('login_to_see_favorites')}
        </Text>
        <Button variant="secondary" size="md" onPress={() => navigation.navigate(MenuStackRoute.LOGIN)}>
          {favoriteTexts('log_in')}
        </Button>
      </Box>
    </FavoritesFrame>
  );
}
