import { useWindowDimensions } from 'react-native';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isSweden, useAppRegionContext } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';
import { BookmarkedItinerary } from '../bookmark/BookmarkedItinerary';
import { AddMyPlacesInvitation } from '../my-places/AddMyPlacesInvitation';
import { useMyPlacesHomeScreen } from '../my-places/myPlacesHomeScreen';
import { myPlacesHomeTexts } from '../my-places/myPlacesHomeTexts';
import { navigateToAddMyPlace } from '../my-places/myPlacesNavigation';
import { HomeScreenShortcuts } from '../shortcuts/HomeScreenShortcuts';
import { EmptyState, EmptyStateSweden } from './EmptyState';

/** What the home screen offers to somebody it doesn't know. */
export function NotLoggedInContent() {
  const navigation = useNavigation();
  const { height } = useWindowDimensions();
  const login = useDisclosure();
  const isInSweden = isSweden(useAppRegionContext().appRegion);
  const { showMyPlaces } = useMyPlacesHomeScreen();
  const goOn = () => {
    login.onClose();
    navigateToAddMyPlace(navigation);
  };
  return (
    <Box backgroundColor="lightGrey" padding={3} gap={3} minHeight={0.8 * height}>
      <BookmarkedItinerary />
      {!isInSweden && showMyPlaces ? <AddMyPlacesInvitation onPress={login.onOpen} /> : null}
      <HomeScreenShortcuts />
      <BottomLoginModal
        isVisible={login.isOpen}
        onClose={login.onClose}
        onValueConfirmed={goOn}
        headerText={myPlacesHomeTexts('my_places_log_in_modal')}
      />
      {isInSweden ? <EmptyStateSweden /> : <EmptyState />}
    </Box>
  );
}
