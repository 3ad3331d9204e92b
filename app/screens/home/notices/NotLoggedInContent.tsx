import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Column } from '../../../components/layout/Column';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useHomeScreenSettingsContext } from '../../../core/home-settings/useHomeScreenSettingsContext';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useHasLoginEnded } from '../../../core/session/endedLogin';
import { isSweden, useAppRegionContext } from '../../../core/texts/appRegionState';
import { useFavoriteNavigation } from '../../favourites/useFavoriteNavigation';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';
import { BookmarkedItinerary } from '../bookmark/BookmarkedItinerary';
import { AddFavoritesInvitation } from '../favourites/AddFavoritesInvitation';
import { AddMyPlacesInvitation } from '../my-places/AddMyPlacesInvitation';
import { useMyPlacesHomeScreen } from '../my-places/myPlacesHomeScreen';
import { navigateToAddMyPlace } from '../my-places/myPlacesNavigation';
import { HomeScreenShortcuts } from '../shortcuts/HomeScreenShortcuts';
import { HouseIllustration } from './EmptyState';
import { homeNoticeTexts } from './homeNoticeTexts';

const analyticsEvents = createAnalyticsEvents('HBO_EMPTY_STATE_FAVORITE_CLICKED');

/** The home screen for signed-out travellers. After the sign-in it opens what they had pressed. */
export function NotLoggedInContent() {
  const navigation = useNavigation();
  const { navigateToAddFavorite } = useFavoriteNavigation();
  const { height } = useWindowDimensions();
  const login = useDisclosure();
  const [wanted, setWanted] = useState<'favorites' | 'places'>('places');
  const { isFavoritesVisible } = useHomeScreenSettingsContext().settingsState;
  const { showMyPlaces } = useMyPlacesHomeScreen();
  const { appRegion } = useAppRegionContext();
  // Travellers whose login has expired may already have favourites and places.
  const isInvited = !useHasLoginEnded() && !isSweden(appRegion);
  const askToLogIn = (next: typeof wanted) => () => {
    setWanted(next);
    login.onOpen();
  };
  const goOn = () => {
    login.onClose();
    if (wanted === 'places') {
      navigateToAddMyPlace(navigation);
      return;
    }
    analyticsEvents.HBO_EMPTY_STATE_FAVORITE_CLICKED();
    navigateToAddFavorite();
  };
  return (
    <Column backgroundColor="lightGrey" padding={3} gap={3} minHeight={0.8 * height}>
      <BookmarkedItinerary />
      {isInvited && isFavoritesVisible ? (
        <AddFavoritesInvitation onPressIfNotLoggedIn={askToLogIn('favorites')} />
      ) : null}
      {isInvited && showMyPlaces ? <AddMyPlacesInvitation onPress={askToLogIn('places')} /> : null}
      <HomeScreenShortcuts />
      <BottomLoginModal
        isVisible={login.isOpen}
        onClose={login.onClose}
        onValueConfirmed={goOn}
        headerText={homeNoticeTexts(wanted === 'favorites' ? 'favorite_log_in_modal' : 'my_places_log_in_modal')}
      />
      <HouseIllustration />
    </Column>
  );
}
