import { EmptyScreen } from '../../components/layout/EmptyScreen';
import { Page } from '../../components/layout/Page';
import { MenuStackRoute } from '../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Box } from '../../design-system/Box';
import { FavouriteOutline24Icon } from '../../design-system/icons';
import { favoriteTexts as text } from './favoriteTexts';

export function LoggedOutFavoritesScreen() {
  const navigation = useNavigation();
  return (
    <Page>
      <EmptyScreen
        illustration={
          <Box
            width={120}
            height={120}
            alignItems="center"
            justifyContent="center"
            backgroundColor="seaMist"
            style={{ borderRadius: 60 }}
          >
            <FavouriteOutline24Icon width={60} height={60} color="pine" />
          </Box>
        }
        heading={text('do_you_often_travel_the_same_route')}
        text={text('login_to_see_favorites')}
        buttonText={text('log_in')}
        onPress={() => navigation.navigate(MenuStackRoute.LOGIN)}
      />
    </Page>
  );
}
