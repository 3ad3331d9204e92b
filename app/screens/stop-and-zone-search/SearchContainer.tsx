import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { HeaderCloseStackButton } from '../../components/buttons/HeaderCloseStackButton';
import { useLatestValue } from '../../core/lifecycle/useLatestValue';
import { useBackHandler } from '../../core/navigation/backHandling';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRetry } from '../../core/remoteData/failedReads';
import { hasNoValue, hasValue, isLoading } from '../../core/remoteData/LocalLoadable';
import { Box } from '../../design-system/Box';
import { getBoxShadow } from '../../design-system/base/getBoxShadow';
import type { OperatorFilter } from '../../travel/operators/operatorFilter';
import { useLocationAuthorization } from '../../travel/places/position/locationPermission';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import { getPlaceSearchQuery, isSelectedPlace } from '../../travel/search/placeInputSelection';
import { GeolocationRefetchAtom, useReloadGeoLocation } from '../local-operators/localOperatorSources';
import { useNearbyPlacesLoadable } from '../places/nearby/useNearbyPlaces';
import { SearchResultsContainer } from './SearchResultsContainer';
import { StopField } from './StopField';
import { useTariffZonesLoadable } from './tariffZones';
import { usePrefillZonesFromLocation } from './usePrefillZonesFromLocation';
import { type Field, type StopFields, useStopFields } from './useStopFields';

export interface SearchContainerProps {
  /** Decides which stops and zones are found. Another operator starts with empty fields. */
  operatorFilter: OperatorFilter;
  /** Called when both stops are known, chosen or from the position. */
  onToAndFromSelected: (from: SelectablePlace, to: SelectablePlace) => void;
  /** Called when the stops from the position are no longer nearby. */
  onStopsGone: () => void;
  /** Called when the search opens or closes. It needs the whole window. */
  onSearchIsOpened?: ((isOpen: boolean) => void) | undefined;
  /** Called when the traveller starts to choose. */
  onEdited?: (() => void) | undefined;
  shouldOpenOnMount?: boolean | undefined;
  /** Offers the nearest stop. */
  showMyPosition?: boolean | undefined;
  /** For season tickets: without a position, the first field isn't focused. */
  isLocalOperator?: boolean | undefined;
  /** Tells below each stop in which zone it lies. */
  showZoneInfo?: boolean | undefined;
  /** The position fills in the first field only. */
  isExtraZones?: boolean | undefined;
  /** Stops filling in the position, because the ticket is being paid. */
  isFixed?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
}

/** The search for the two stops or zones of a ticket. */
export const SearchContainer = (props: SearchContainerProps) => <StopSearch key={props.operatorFilter} {...props} />;

function StopSearch(props: SearchContainerProps) {
  const { operatorFilter, onEdited, shouldOpenOnMount = false, showZoneInfo = false, isExtraZones = false } = props;
  const { height } = useWindowDimensions();
  const fields = useStopFields({ ...props, shouldOpenOnMount });
  const { selections, currentField, close } = fields;
  const isOpen = currentField !== undefined;
  const { nearbyPlaces, zones, isLocating } = usePlacesAtHand(fields, props);

  useWaysToClose(isOpen, close);
  const tellOpened = useEffectEvent(() => props.onSearchIsOpened?.(isOpen));
  useEffect(() => tellOpened(), [isOpen]);

  const renderField = (field: Field) => (
    <StopField
      field={field}
      selection={selections[field]}
      textRef={fields.inputs[field]}
      isAwaited={isLocating && !isOpen && !(isExtraZones && field === 'to')}
      showZoneInfo={showZoneInfo && !isOpen}
      autofocus={shouldOpenOnMount && field === 'from'}
      onFocus={() => fields.setCurrentField(field)}
      onType={(value) => {
        fields.type(field, { type: 'not-selected-place', value });
        onEdited?.();
      }}
    />
  );

  const other = selections[currentField === 'from' ? 'to' : 'from'];
  return (
    <Box
      backgroundColor="white"
      {...(isOpen ? { flex: 1, minHeight: height / 2 } : { borderRadius: 'md', ...getBoxShadow('sm') })}
      style={isOpen ? undefined : props.style}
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
          nearbyPlaces={nearbyPlaces}
          zones={zones}
          alreadySelectedStop={isSelectedPlace(other) ? other.value : undefined}
          showMyPosition={props.showMyPosition}
        />
      ) : null}
    </Box>
  );
}

/** While the search is open, the close button and Android's back button close only it, not the whole purchase. */
function useWaysToClose(isOpen: boolean, close: () => void): void {
  const navigation = useNavigation();
  const latest = useLatestValue(close);
  useLayoutEffect(() => {
    if (!isOpen) return;
    navigation.setOptions({ headerRight: () => <HeaderCloseStackButton onPress={() => latest.current()} /> });
    return () => navigation.setOptions({ headerRight: undefined });
  }, [navigation, isOpen, latest]);
  useBackHandler(
    useCallback(() => {
      if (isOpen) latest.current();
      return isOpen;
    }, [isOpen, latest]),
  );
}

/** The stops and zones around the traveller. The fields begin with the nearest. */
function usePlacesAtHand(
  fields: StopFields,
  { operatorFilter, isLocalOperator = false, isExtraZones = false, isFixed = false }: SearchContainerProps,
) {
  const isFocused = useIsFocused(); // in the background, keep the fields: the next screens use them
  const nearbyPlaces = useNearbyPlaces(operatorFilter);
  const tariffZones = useTariffZonesLoadable(operatorFilter);
  usePrefillZonesFromLocation({
    nearbyPlacesLoadable: nearbyPlaces,
    tariffZonesLoadable: tariffZones,
    fields,
    isExtraZones,
    isLocalOperator,
    isFixed: isFixed || !isFocused,
    // The local operator may be another one there.
    onElsewhere: useReloadGeoLocation(),
  });
  return {
    nearbyPlaces: hasValue(nearbyPlaces) ? nearbyPlaces.content : [],
    zones: hasValue(tariffZones) ? tariffZones.content : [],
    isLocating: isLoading(nearbyPlaces) || isLoading(tariffZones),
  };
}

const NO_PLACES = { state: 'hasNoValue', isNothingNear: false } as const;

/** The stops nearby. Loads again after each return to the app or network. None without permission for the position. */
function useNearbyPlaces(operatorFilter: OperatorFilter) {
  const [returns, setReturns] = useState(0);
  const loadable = useNearbyPlacesLoadable(operatorFilter, useAtomValue(GeolocationRefetchAtom) + returns);
  useRetry(hasNoValue(loadable), () => setReturns((count) => count + 1));
  const { status } = useLocationAuthorization();
  return status === 'denied' || status === 'notDetermined' ? NO_PLACES : loadable;
}
