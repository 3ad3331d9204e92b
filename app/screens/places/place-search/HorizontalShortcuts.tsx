import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { hasValue } from '../../../core/remoteData/LocalLoadable';
import type { SelectablePlace, UserPlace } from '../../../travel/places/selectablePlace';
import { useMyPlaces } from '../../../travel/places/useMyPlaces';
import { comparePlaces } from '../../../travel/places/userPlaceTitles';
import { useChristmasSpiritContext } from './christmasSpirit';
import { HorizontalShortcut } from './HorizontalShortcut';
import { MyPositionContainer } from './MyPositionContainer';
import { theNorthpole } from './northPole';
import { MyPlaceButton, NorthPoleChristmasButton } from './shortcutButtons';

const analyticsEvents = createAnalyticsEvents('TP_SHORTCUT_MY_PLACE_CLICKED');
const MY_PLACE = 'shortcut-my-place';

interface ShortcutsProps {
  /** `source` says which kind of button was pressed. */
  onPlaceSelected: (place: SelectablePlace, source: string) => void;
}

interface HorizontalShortcutsProps extends ShortcutsProps {
  shortcutType: HorizontalShortcut;
  /** Style of the row's content. */
  style?: StyleProp<ViewStyle>;
}

export function HorizontalShortcuts({ shortcutType, style, onPlaceSelected }: HorizontalShortcutsProps) {
  if (shortcutType === HorizontalShortcut.None) return null;
  const Shortcuts =
    shortcutType === HorizontalShortcut.MyPlacesAndMyPosition
      ? MyPositionAndMyPlacesContainer
      : MyPublicTransportPlacesShortcutContainer;
  return (
    <HorizontalShortcutWrapper style={style}>
      <Shortcuts onPlaceSelected={onPlaceSelected} />
    </HorizontalShortcutWrapper>
  );
}

const HorizontalShortcutWrapper = ({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={{ flexGrow: 0 }}
    contentContainerStyle={style}
  >
    {children}
  </ScrollView>
);

/** Hidden until the saved places have loaded, so that the buttons don't move. */
export function MyPositionAndMyPlacesContainer({ onPlaceSelected }: ShortcutsProps) {
  const places = useMyPlaces();
  const { christmasSpirit } = useChristmasSpiritContext();
  if (!hasValue(places)) return null;
  return (
    <>
      <MyPositionContainer onPlaceSelected={onPlaceSelected} />
      {christmasSpirit ? (
        <NorthPoleChristmasButton place={theNorthpole} onPress={() => onPlaceSelected(theNorthpole, MY_PLACE)} />
      ) : null}
      <MyPlaceButtons places={places.contents} onPlaceSelected={onPlaceSelected} />
    </>
  );
}

const isInNationalRegister = ({ externalReferences }: UserPlace) =>
  externalReferences.some(({ origin }) => origin === 'NSR');

/** Buttons for saved stops and stations. */
export function MyPublicTransportPlacesShortcutContainer({ onPlaceSelected }: ShortcutsProps) {
  const places = useMyPlaces();
  if (!hasValue(places)) return null;
  return <MyPlaceButtons places={places.contents.filter(isInNationalRegister)} onPlaceSelected={onPlaceSelected} />;
}

function MyPlaceButtons({ places, onPlaceSelected }: ShortcutsProps & { places: UserPlace[] }) {
  const select = (place: UserPlace) => {
    onPlaceSelected(place, MY_PLACE);
    analyticsEvents.TP_SHORTCUT_MY_PLACE_CLICKED();
  };
  return [...places]
    .sort(comparePlaces)
    .map((place) => <MyPlaceButton key={place.id} place={place} onPress={() => select(place)} />);
}
