import { EmptyStateNudge } from '../../../components/layout/EmptyStateNudge';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { AddOutline24Icon } from '../../../design-system/icons';
import { TogAIllustration } from '../../../images/TogAIllustration';
import { useFavoriteNavigation } from '../../favourites/useFavoriteNavigation';
import { homeFavoritesTexts as text } from './homeFavoritesTexts';

const analyticsEvents = createAnalyticsEvents('HBO_FAVORITE_EMPTYSTATE_CLICKED');

/** If the traveller is signed out, `onPressIfNotLoggedIn` asks for a sign-in first. */
export function AddFavoritesInvitation({ onPressIfNotLoggedIn }: { onPressIfNotLoggedIn?: () => void }) {
  const { navigateToAddFavorite } = useFavoriteNavigation();
  const add = () => {
    analyticsEvents.HBO_FAVORITE_EMPTYSTATE_CLICKED();
    navigateToAddFavorite();
  };
  return (
    <EmptyStateNudge
      illustration={
        <Box alignSelf="center" style={{ marginRight: 12 }}>
          <TogAIllustration width={52} />
        </Box>
      }
      text={text('add_route_as_favorite')}
      button={
        <Button variant="secondary" size="sm" leftIcon={<AddOutline24Icon />} onPress={onPressIfNotLoggedIn ?? add}>
          {text('add_favorite_button_text')}
        </Button>
      }
    />
  );
}
