import { useEffect, useEffectEvent, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Column } from '../../../../components/layout/Column';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { getBoxShadow } from '../../../../design-system/base/getBoxShadow';
import { Text } from '../../../../design-system/Text';
import type { Coordinate, MapHandle } from '../../../../platform/map/mapTypes';
import { MyPositionButton } from '../../../../travel/map/buttons/mapButtons';
import type { LocationState } from '../../../../travel/places/position/useLocation';
import { getStreetAndNumber, type TaxiAddress } from '../../../../travel/taxi/TaxiAddress';
import { BackButtonTaxi } from '../../parts/floatingButtons';
import { useTopOfButtons } from '../../parts/useTopOfButtons';
import { addressSearchTexts } from '../addressSearchTexts';
import type { TaxiField } from '../taxiAddressSelection';
import { TaxiAddressSelectionMap } from './TaxiAddressSelectionMap';
import { usePointedAddress } from './usePointedAddress';

const events = createAnalyticsEvents('TAXI_CHOOSE_IN_MAP_CONFIRM_ADDRESS');

interface AddressSelectionParams {
  selectedField: TaxiField;
  startPosition?: Coordinate;
  selectAddress: (address: TaxiAddress) => void;
  locationRequest: LocationState;
}

const ZOOM = { near: 17, far: 15 };
/** Duration of a camera movement in milliseconds. */
const AT_ONCE = 1;
const SLOWLY = 2000;

/** Lets the traveller choose an address on the map. */
export function TaxiAddressSelectionScreen() {
  const navigation = useNavigation();
  const { selectAddress, ...params } = useRouteParams<AddressSelectionParams>();
  const canAnswer = typeof selectAddress === 'function';
  // After a reload in the browser, the `selectAddress` callback is gone.
  useEffect(() => {
    if (!canAnswer) navigation.goBack();
  }, [canAnswer, navigation]);
  return canAnswer ? <AddressSelection selectAddress={selectAddress} {...params} /> : null;
}

function AddressSelection({
  selectedField,
  startPosition,
  selectAddress,
  locationRequest,
}: Partial<AddressSelectionParams>) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const top = useTopOfButtons();
  const [map, setMap] = useState<MapHandle | null>(null);
  const { address, lastAddress, hasFailed, pointer, ...mapEvents } = usePointedAddress();
  const here = locationRequest?.status === 'success' ? locationRequest.location : undefined;
  useOpeningMove(map, startPosition, here);

  const handleSelectAddressButtonClicked = () => {
    if (!address) return;
    events.TAXI_CHOOSE_IN_MAP_CONFIRM_ADDRESS();
    selectAddress?.(address);
    navigation.goBack();
  };
  return (
    <Box flex={1} backgroundColor="white">
      <TaxiAddressSelectionMap mapRef={setMap} displayAddress={address} pointerLatLng={pointer} {...mapEvents} />
      <Box
        pointerEvents="box-none"
        position="absolute"
        flexDirection="row"
        justifyContent="space-between"
        style={{ top, left: 18, right: 18 }}
      >
        <BackButtonTaxi onPress={() => navigation.goBack()} />
        {here ? (
          <MyPositionButton
            accessibilityLabel={addressSearchTexts('accessibility_label_location_button')}
            onPress={() => map?.moveCameraTo(here, ZOOM.near, SLOWLY)}
          />
        ) : null}
      </Box>
      <Box pointerEvents="box-none" position="absolute" style={{ left: 18, right: 18, bottom: bottom + 18 }}>
        <Column gap={2}>
          <Box backgroundColor="white" borderRadius="md" padding={3} {...getBoxShadow('lg')}>
            <Text isScreenTitle variant="sm" textAlign="center" accessibilityRole="header">
              {addressSearchTexts(selectedField === 'from' ? 'travel_from' : 'travel_to')}
            </Text>
            <Text
              variant={hasFailed ? 'sm' : 'lg'}
              fontWeight="bold"
              textAlign="center"
              accessibilityLiveRegion="polite"
              color={address ? 'darkGrey' : 'dimGrey'}
            >
              {hasFailed ? addressSearchTexts('address_failed') : lastAddress ? getStreetAndNumber(lastAddress) : ' '}
            </Text>
          </Box>
          <Button variant="secondary" size="lg" isDisabled={!address} onPress={handleSelectAddressButtonClicked}>
            {addressSearchTexts('confirm_address')}
          </Button>
        </Column>
      </Box>
    </Box>
  );
}

/** Starts at the address from the search field. Without one, it zooms in on the traveller's position. */
function useOpeningMove(map: MapHandle | null, startPosition?: Coordinate, here?: Coordinate): void {
  const open = useEffectEvent((map: MapHandle) => {
    if (startPosition) return map.moveCameraTo(startPosition, ZOOM.near, AT_ONCE);
    if (!here) return;
    map.moveCameraTo(here, ZOOM.far, AT_ONCE);
    const timer = setTimeout(() => map.moveCameraTo(here, ZOOM.near, SLOWLY), 250);
    return () => clearTimeout(timer);
  });
  useEffect(() => (map ? open(map) : undefined), [map]);
}
