import { PlaceType, type SelectablePlace, type UserPlace } from '../../../travel/places/selectablePlace';
import { UserPlaceType } from '../../../travel/places/userPlaceTitles';
import { northPoleTexts } from '../placeSearchTexts';

export const theNorthpole: UserPlace = {
  type: PlaceType.UserPlace,
  id: 'christmas',
  userPlaceType: UserPlaceType.CUSTOM,
  // A getter, because the language may change.
  get title() {
    return northPoleTexts('northpole');
  },
  get name() {
    return northPoleTexts('santa');
  },
  address: { countryCode: 'Nisseland' },
  position: { latitude: 90, longitude: 0 },
  externalReferences: [],
};

export const isNorthPole = (place: SelectablePlace): boolean =>
  place.type === PlaceType.UserPlace && place.id === theNorthpole.id;
