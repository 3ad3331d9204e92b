import { useState } from 'react';
import { ScrollView } from 'react-native';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Button, type IconElement } from '../../../design-system/Button';
import { PositionOutline24Icon } from '../../../design-system/icons';
import type { Location } from '../../../travel/legs/Location';
import { useLocation } from '../../../travel/places/position/useLocation';
import type { UserPlace } from '../../../travel/places/selectablePlace';
import { useMyPlaces } from '../../../travel/places/useMyPlaces';
import { comparePlaces, getMyPlaceTitle, UserPlaceType } from '../../../travel/places/userPlaceTitles';
import type { TaxiAddress } from '../../../travel/taxi/TaxiAddress';
import { PlaceIconOutline24 } from '../../places/illustrations/PlaceIconOutline24';
import { addressSearchTexts } from './addressSearchTexts';
import type { AddressLookup } from './useAddressLookup';

const events = createAnalyticsEvents('TAXI_SHORTCUT_MY_PLACE_CLICKED');

interface ShortcutsProps {
  lookup: AddressLookup;
  onAddressSelected: (address: TaxiAddress) => void;
}

/** Shortcuts to the traveller's position and saved places. */
export const TaxiHorizontalShortcuts = (props: ShortcutsProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={{ flexGrow: 0 }}
    contentContainerStyle={{ alignItems: 'center', gap: 12 }}
  >
    <MyPositionAndMyPlacesContainer {...props} />
  </ScrollView>
);

function MyPositionAndMyPlacesContainer(props: ShortcutsProps) {
  const places = useMyPlaces();
  if (places.state !== 'hasValue') return null;
  return (
    <>
      <MyPositionContainer {...props} />
      {places.contents.toSorted(comparePlaces).map((place) => (
        <MyPlaceButton key={place.id} place={place} {...props} />
      ))}
    </>
  );
}

function MyPositionContainer({ lookup, onAddressSelected }: ShortcutsProps) {
  const position = useLocation(true); // stays current while the traveller walks
  const [pressed, setPressed] = useState<Location>();
  if (position.status !== 'success') return null;
  const choose = () => {
    setPressed(position.location);
    lookup.lookUp(position.location, onAddressSelected);
  };
  return (
    <Shortcut
      title={addressSearchTexts('my_position')}
      icon={<PositionOutline24Icon />}
      isLoading={lookup.sought !== undefined && lookup.sought === pressed}
      onPress={choose}
    />
  );
}

const MyPlaceButton = ({ place, lookup, onAddressSelected }: ShortcutsProps & { place: UserPlace }) => (
  <Shortcut
    title={getMyPlaceTitle(place)}
    icon={place.userPlaceType === UserPlaceType.CUSTOM ? undefined : <PlaceIconOutline24 type={place.userPlaceType} />}
    isLoading={lookup.sought === place.position}
    onPress={() =>
      lookup.lookUp(place.position, (address) => {
        events.TAXI_SHORTCUT_MY_PLACE_CLICKED();
        onAddressSelected(address);
      })
    }
  />
);

interface ShortcutProps {
  title: string;
  icon?: IconElement | undefined;
  isLoading: boolean;
  onPress: () => void;
}

const Shortcut = ({ title, icon, isLoading, onPress }: ShortcutProps) => (
  <Button
    variant="tertiary"
    size="sm"
    accessibilityLabel={title}
    leftIcon={icon}
    isLoading={isLoading}
    onPress={onPress}
  >
    {title}
  </Button>
);
