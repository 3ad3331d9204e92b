import { HomeComponentTitle } from '../../../components/layout/HomeComponentTitle';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { isNonEmptyArray } from '../../../core/decoding/lists';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { hasError, isLoading } from '../../../core/remoteData/LocalLoadable';
import { Box } from '../../../design-system/Box';
import { ColorSpinner } from '../../../design-system/Spinners';
import { useFreshMyPlaces, useReloadMyPlaces } from '../../../travel/places/useMyPlaces';
import { AddMyPlacesInvitation } from './AddMyPlacesInvitation';
import { HomeScreenMyPlacesList } from './HomeScreenMyPlacesList';
import { myPlacesHomeTexts as text } from './myPlacesHomeTexts';
import { navigateToAddMyPlace } from './myPlacesNavigation';

export function HomeScreenMyPlaces() {
  const navigation = useNavigation();
  const openMyPlaces = () => navigateToAddMyPlace(navigation);
  return (
    <Box>
      <HomeComponentTitle
        title={text('my_places')}
        shouldShowTitleButton
        buttonText={text('change')}
        buttonAccessibilityLabel={`${text('change')} ${text('my_places')}`}
        onPress={openMyPlaces}
      />
      <Places onAdd={openMyPlaces} />
    </Box>
  );
}

function Places({ onAdd }: { onAdd: () => void }) {
  const places = useFreshMyPlaces();
  const reload = useReloadMyPlaces();
  if (isLoading(places)) {
    return (
      <Box alignItems="center">
        <ColorSpinner width={30} />
      </Box>
    );
  }
  if (hasError(places)) return <LoadFailure message={text('not_loaded')} onRetry={reload} />;
  if (!isNonEmptyArray(places.contents)) return <AddMyPlacesInvitation onPress={onAdd} />;
  return <HomeScreenMyPlacesList places={places.contents} />;
}
