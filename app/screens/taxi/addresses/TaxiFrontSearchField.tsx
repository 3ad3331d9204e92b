import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Column } from '../../../components/layout/Column';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { isMapAvailable } from '../../../platform/map/isMapAvailable';
import { useLocation } from '../../../travel/places/position/useLocation';
import type { TaxiAddress } from '../../../travel/taxi/TaxiAddress';
import { getTravelTimeText } from '../order/estimatedTimes';
import { useTaxiContext } from '../order/TaxiContextProvider';
import { taxiTexts } from '../taxiTexts';
import { AddressFields } from './AddressFields';
import { ChooseInMapButton } from './ChooseInMapButton';
import { EstimatedTravelTimeContainer } from './EstimatedTravelTimeContainer';
import { TaxiPlaceSearchContainer } from './TaxiPlaceSearchContainer';
import { selected, type TaxiAddressSelection, type TaxiField, unselected } from './taxiAddressSelection';
import { useAddressLookup } from './useAddressLookup';
import { useAddressSearch } from './useAddressSearch';
import { useEstimatedTravelTime } from './useEstimatedTravelTime';

const events = createAnalyticsEvents('TAXI_GO_TO_CHOOSE_IN_MAP_SCREEN');

const begin = (address?: TaxiAddress) => (address ? selected(address) : unselected());
const getAddress = (selection: TaxiAddressSelection) =>
  selection.type === 'selected-address' ? selection.value : undefined;

/** The pickup and destination fields. Chosen addresses go into the order, and are removed when the text is edited. */
function useAddressFields() {
  const { pickUpAddress, dropOffAddress, setPickUpAddress, setDropOffAddress } = useTaxiContext();
  const [selections, setSelections] = useState({ from: begin(pickUpAddress), to: begin(dropOffAddress) });
  const [field, setField] = useState<TaxiField>(pickUpAddress ? 'to' : 'from');
  const lookups = { from: useAddressLookup(), to: useAddressLookup() };
  const change = (changed: TaxiField, selection: TaxiAddressSelection) => {
    lookups[changed].forget();
    setSelections((last) => ({ ...last, [changed]: selection }));
    (changed === 'from' ? setPickUpAddress : setDropOffAddress)(getAddress(selection));
  };
  const choose = (chosen: TaxiField, address: TaxiAddress, isUserPlace = false) => {
    change(chosen, selected(address, isUserPlace));
    const other = chosen === 'from' ? 'to' : 'from';
    if (selections[other].type === 'not-selected-address') setField(other);
  };
  const turnAround = () => {
    change('from', selections.to);
    change('to', selections.from);
    setField(field === 'from' ? 'to' : 'from');
  };
  return { selections, lookup: lookups[field], field, setField, change, choose, turnAround };
}

interface TaxiFrontSearchFieldProps {
  /** Shows or hides the button that leads back to the pickup time. */
  setShowBackButton: (isShown: boolean) => void;
}

/** Asks for both addresses, then opens the offers. */
export function TaxiFrontSearchField({ setShowBackButton }: TaxiFrontSearchFieldProps) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const locationRequest = useLocation();
  const { selections, lookup, field, setField, change, choose, turnAround } = useAddressFields();
  const [from, to] = [getAddress(selections.from), getAddress(selections.to)];
  const isComplete = from !== undefined && to !== undefined;
  const edited = selections[field];
  const search = useAddressSearch(edited.type === 'not-selected-address' ? edited.value : '');
  const travelTime = getTravelTimeText(useEstimatedTravelTime(from, to));

  useEffect(() => {
    setShowBackButton(true);
    return () => setShowBackButton(false);
  }, [setShowBackButton]);

  const navigateToSelectAddressFromMap = () => {
    const [first] = search.places;
    events.TAXI_GO_TO_CHOOSE_IN_MAP_SCREEN();
    navigation.navigate(TaxiStackRoute.TAXI_ADDRESS_SELECTION_SCREEN, {
      startPosition: first && { latitude: first.position[0], longitude: first.position[1] },
      selectedField: field,
      selectAddress: (address: TaxiAddress) => choose(field, address),
      locationRequest,
    });
  };

  return (
    <Box flex={1} pointerEvents="box-none" justifyContent="space-between">
      <Box flexShrink={1} flexGrow={isComplete ? 0 : 1} backgroundColor={isComplete ? undefined : 'white'}>
        <Column flexShrink={1} paddingHorizontal={3}>
          <AddressFields
            selections={selections}
            field={field}
            onFocus={setField}
            onChange={change}
            onTurnAround={turnAround}
          />
          {isComplete && travelTime ? (
            <EstimatedTravelTimeContainer isExpanded={false} estimatedTravelTimeString={travelTime} />
          ) : null}
          {isComplete ? null : (
            <TaxiPlaceSearchContainer
              addressSearches={search.places}
              notice={search.notice}
              lookup={lookup}
              onAddressSelected={(address, isUserPlace) => choose(field, address, isUserPlace)}
            />
          )}
        </Column>
      </Box>
      <Box
        pointerEvents="box-none"
        paddingTop={1}
        backgroundColor={isComplete ? undefined : 'white'}
        style={{ paddingBottom: bottom + 18 }}
      >
        <Column paddingHorizontal={3}>
          {isComplete ? (
            <Button variant="primary" size="lg" onPress={() => navigation.navigate(TaxiStackRoute.TAXI_OFFERS_SCREEN)}>
              {taxiTexts('order_taxi')}
            </Button>
          ) : null}
          {!isComplete && isMapAvailable ? <ChooseInMapButton onPress={navigateToSelectAddressFromMap} /> : null}
        </Column>
      </Box>
    </Box>
  );
}
