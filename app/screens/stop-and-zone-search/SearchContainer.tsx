import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { HeaderCloseStackButton } from '../../components/buttons/HeaderCloseStackButton';
import { fieldCorners } from '../../components/fields/fieldCorners';
import { InputField } from '../../components/fields/InputField';
import { useBackHandler } from '../../core/navigation/backHandling';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRetry } from '../../core/remoteData/failedReads';
import { hasNoValue, hasValue, isLoading } from '../../core/remoteData/LocalLoadable';
import { Box } from '../../design-system/Box';
import { getBoxShadow } from '../../design-system/base/getBoxShadow';
import { DepartureFill24Icon, DestinationFill24Icon, PositionFill24Icon } from '../../design-system/icons';
import { ColorSpinner } from '../../design-system/Spinners';
import type { OperatorFilter } from '../../travel/operators/operatorFilter';
import { isZone } from '../../travel/period-products/seasonStops';
import { useLocationAuthorization } from '../../travel/places/position/locationPermission';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import {
  getDisplayTextPlaceInputSelection,
  isSelectedPlace,
  type PlaceInputSelection,
} from '../../travel/search/placeInputSelection';
import { GeolocationRefetchAtom, useReloadGeoLocation } from '../local-operators/localOperatorSources';
import { useNearbyPlacesLoadable } from '../places/nearby/useNearbyPlaces';
import { SearchResultsContainer } from './SearchResultsContainer';
import { stopSearchTexts as text } from './stopSearchTexts';
import { useTariffZonesLoadable } from './tariffZones';
import { usePrefillZonesFromLocation } from './usePrefillZonesFromLocation';
import { type Field, getPlaceSearchQuery, useStopFields } from './useStopFields';

export interface SearchContainerProps {
  /** Whose stops and zones are found. Another operator begins with empty fields. */
  operatorFilter: OperatorFilter;
  /** Both ends are known: chosen, or filled in from the position. */
  onToAndFromSelected: (from: SelectablePlace, to: SelectablePlace) => void;
  /** The stops that the position had filled in are no longer near. */
  onStopsGone: () => void;
  /** The open search needs the whole window. */
  onSearchIsOpened?: ((isOpen: boolean) => void) | undefined;
  /** The traveller has begun to choose here. */
  onEdited?: (() => void) | undefined;
  shouldOpenOnMount?: boolean | undefined;
  /** Offers the nearest stop. */
  showMyPosition?: boolean | undefined;
  /** Of season tickets: nothing asks for the fields by itself. */
  isLocalOperator?: boolean | undefined;
  /** Tells below each stop in which zone it lies. */
  showZoneInfo?: boolean | undefined;
  /** The position fills in the first field only. */
  isExtraZones?: boolean | undefined;
  /** Nothing is filled in any more: what the fields hold is being paid. */
  isFixed?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
}

/** Between which stops or zones a ticket is to be valid. */
export const SearchContainer = (props: SearchContainerProps) => <StopSearch key={props.operatorFilter} {...props} />;

function StopSearch({
  operatorFilter,
  onToAndFromSelected,
  onStopsGone,
  onSearchIsOpened,
  onEdited,
  shouldOpenOnMount = false,
  showMyPosition = true,
  isLocalOperator = false,
  showZoneInfo = false,
  isExtraZones = false,
  isFixed = false,
  style,
}: SearchContainerProps) {
  const { height } = useWindowDimensions();
  const fields = useStopFields({ shouldOpenOnMount, onToAndFromSelected, onStopsGone });
  const { selections, currentField, close } = fields;
  const isFocused = useIsFocused(); // the next screens go on with what was chosen here
  const isOpen = currentField !== undefined;
  const nearbyPlaces = useNearbyPlaces(operatorFilter);
  const tariffZones = useTariffZonesLoadable(operatorFilter);
  usePrefillZonesFromLocation({
    nearbyPlacesLoadable: nearbyPlaces,
    tariffZonesLoadable: tariffZones,
    fields,
    isExtraZones,
    isLocalOperator,
    isFixed: isFixed || !isFocused,
    // Another company may run the traffic there.
    onElsewhere: useReloadGeoLocation(),
  });

  useCloseButtonInHeader(isOpen, close);
  const tellOpened = useEffectEvent(() => onSearchIsOpened?.(isOpen));
  useEffect(() => tellOpened(), [isOpen]);
  useBackHandler(
    useCallback(() => {
      if (isOpen) close();
      return isOpen;
    }, [isOpen, close]),
  );

  const isLocating = !isOpen && (isLoading(nearbyPlaces) || isLoading(tariffZones));
  const renderField = (field: Field) => {
    const shownText = getDisplayTextPlaceInputSelection(selections[field]);
    // The position is about to fill it in.
    const isAwaited = isLocating && shownText === '' && !(isExtraZones && field === 'to');
    const placeholder = text(field === 'from' ? 'travel_from_short' : 'travel_to_short');
    return (
      <InputField
        textRef={fields.inputs[field]}
        value={shownText}
        description={showZoneInfo && !isOpen ? getZoneInfo(selections[field]) : undefined}
        placeholder={placeholder}
        accessibilityLabel={shownText ? `${placeholder}, ${shownText}` : placeholder}
        icon={isAwaited ? <ColorSpinner width={24} height={24} /> : getFromIcon(shownText, field === 'to')}
        isTopField={field === 'from'}
        style={field === 'from' ? fieldCorners.top : fieldCorners.bottom}
        autofocus={shouldOpenOnMount && field === 'from'}
        selectTextOnFocus
        autoCorrect={false}
        onFocus={() => fields.setCurrentField(field)}
        onChange={(value) => {
          fields.type(field, { type: 'not-selected-place', value });
          onEdited?.();
        }}
        onClear={() => fields.type(field, { type: 'not-selected-place', value: '' })}
      />
    );
  };

  const other = selections[currentField === 'from' ? 'to' : 'from'];
  return (
    <Box
      backgroundColor="white"
      {...(isOpen ? { flex: 1, minHeight: height / 2 } : { borderRadius: 'md', ...getBoxShadow('sm') })}
      style={isOpen ? undefined : style}
    >
      <Box
        marginTop={isOpen ? 3 : 0}
        marginHorizontal={isOpen ? 3 : 0}
        borderRadius="md"
        borderWidth={isOpen ? 1 : 0}
        borderColor="silver"
        backgroundColor="white"
      >
        {renderField('from')}
        {renderField('to')}
      </Box>
      {isOpen ? (
        <SearchResultsContainer
          query={getPlaceSearchQuery(currentField, selections.from, selections.to)}
          currentField={currentField}
          onPlaceSelected={(place, field) => {
            onEdited?.();
            fields.choose(field, place);
          }}
          operatorFilter={operatorFilter}
          nearbyPlaces={hasValue(nearbyPlaces) ? nearbyPlaces.content : []}
          zones={hasValue(tariffZones) ? tariffZones.content : []}
          alreadySelectedStop={isSelectedPlace(other) ? other.value : undefined}
          showMyPosition={showMyPosition}
        />
      ) : null}
    </Box>
  );
}

/** The arrow in the header leaves the purchase; the cross beside it only the search. */
function useCloseButtonInHeader(isOpen: boolean, close: () => void): void {
  const navigation = useNavigation();
  const latest = useRef(close);
  latest.current = close;
  useLayoutEffect(() => {
    if (!isOpen) return;
    navigation.setOptions({ headerRight: () => <HeaderCloseStackButton onPress={() => latest.current()} /> });
    return () => navigation.setOptions({ headerRight: undefined });
  }, [navigation, isOpen]);
}

/** Nothing for a zone, which has said it already. */
function getZoneInfo(selection: PlaceInputSelection): string | undefined {
  const place = isSelectedPlace(selection) ? selection.value : undefined;
  return place && !isZone(place) && 'shortDescription' in place ? place.shortDescription : undefined;
}

const NO_PLACES = { state: 'hasNoValue', isNothingNear: false } as const;

/** Looks again after each return to the app or to the network. Without the permission there is nothing to wait for. */
function useNearbyPlaces(operatorFilter: OperatorFilter) {
  const [returns, setReturns] = useState(0);
  const loadable = useNearbyPlacesLoadable(operatorFilter, useAtomValue(GeolocationRefetchAtom) + returns);
  useRetry(hasNoValue(loadable), () => setReturns((count) => count + 1));
  const { status } = useLocationAuthorization();
  return status === 'denied' || status === 'notDetermined' ? NO_PLACES : loadable;
}

export function getFromIcon(shownText: string, isDestination: boolean) {
  if (shownText === text('my_position')) return <PositionFill24Icon color="pine" />;
  return isDestination ? <DestinationFill24Icon color="pine" /> : <DepartureFill24Icon color="pine" />;
}
