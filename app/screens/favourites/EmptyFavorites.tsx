import { EmptyScreen } from '../../components/layout/EmptyScreen';
import { Page } from '../../components/layout/Page';
import { useStationInvitation } from '../../travel/stations/StationSearchResultMessage';
import { favoriteTexts as text } from './favoriteTexts';
import { MobilityLandscapeA } from './illustrations/MobilityLandscapeA';

/** Explains favourites to travellers who have none. */
export const EmptyFavorites = ({ navigateToAddFavorite }: { navigateToAddFavorite: () => void }) => (
  <Page>
    <EmptyScreen
      illustration={<MobilityLandscapeA width="80%" />}
      heading={text('do_you_often_travel_the_same_route')}
      text={useStationInvitation(text('add_favorites_description'))}
      buttonText={text('add_new_favorite')}
      onPress={navigateToAddFavorite}
    />
  </Page>
);
