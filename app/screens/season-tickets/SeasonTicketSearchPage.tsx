import type { ReactNode } from 'react';
import { MessageBoxType } from '../../components/messages/MessageBoxType';
import { TickerMessageForDestination } from '../../components/messages/TickerMessageForDestination';
import { hasValue, isLoading } from '../../core/remoteData/LocalLoadable';
import type { SeasonTicketPassenger } from '../../travel/period-products/SeasonTicketPassenger';
import { SeasonPassengerType } from '../../travel/period-products/seasonTicketProducts';
import { EmployeeInfoBox } from '../../travel/trips/card-parts/EmployeeInfoBox';
import { SeasonTicketFooter, type SeasonTicketKind } from '../period-purchase/footers/SeasonTicketFooter';
import { SeasonTicketProductSelector } from '../period-purchase/search/SeasonTicketProductSelector';
import type { SeasonTicketChoice } from '../period-purchase/search/useSeasonTicketChoice';
import { ZonesInfoMessage } from '../period-purchase/search/ZonesInfoMessage';
import { seasonTicketPurchaseTexts as text } from '../period-purchase/seasonTicketPurchaseTexts';
import { DateSelection } from '../period-purchase/start-time/DateSelection';
import { PageWithStopSearch } from '../stop-and-zone-search/PageWithStopSearch';
import { SearchContainer, type SearchContainerProps } from '../stop-and-zone-search/SearchContainer';
import { ViaZoneBox } from '../stop-and-zone-search/ViaZoneBox';
import type { SeasonTicketOrderParams } from './SeasonTicketOrderParams';

interface SeasonTicketSearchPageProps {
  kind: SeasonTicketKind;
  choice: SeasonTicketChoice;
  originForTracking: string;
  /** Options for the search for stops. Undefined while there is no operator. */
  stopSearch: Omit<SearchContainerProps, 'onToAndFromSelected' | 'onStopsGone' | 'onSearchIsOpened'> | undefined;
  above?: ReactNode;
  /** The traveller on each of their contracts, where staff tickets need one. */
  staffPassengers?: SeasonTicketPassenger[];
  onContinue: (params: SeasonTicketOrderParams) => void;
}

const isStaff = ({ type }: SeasonTicketPassenger) => type === SeasonPassengerType.EMPLOYEE_DISCOUNT;

/** The first step of every season ticket: stops, start, duration and passenger. */
export function SeasonTicketSearchPage({
  kind,
  choice,
  originForTracking,
  stopSearch,
  above,
  staffPassengers,
  onContinue,
}: SeasonTicketSearchPageProps) {
  const { productsDataLoadable, selectedProduct, selectedPassenger, start, search } = choice;
  const isEmployee = isStaff(selectedPassenger);
  const isOnlyForTrains = isEmployee && kind === 'train';
  // Where staff tickets are based on contracts, a passenger without one can't buy anything.
  const passengers = choice.availablePassengers.filter((one) => !staffPassengers || !isStaff(one));
  const goOn = () => {
    if (!selectedProduct || !search) return;
    const [first] = hasValue(productsDataLoadable) ? productsDataLoadable.content.filteredProducts : [];
    onContinue({
      selectedProduct,
      departureDate: start.getStartTime().clone(),
      fromName: choice.fromName,
      toName: choice.toName,
      stopsKey: choice.stopsKey,
      search,
      zonesInfoMessage: isOnlyForTrains ? undefined : first?.zonesInfoMessage,
    });
  };
  // Without products, staff still need the footer to choose another passenger.
  const hasFooter = hasValue(productsDataLoadable) || isEmployee;
  return (
    <PageWithStopSearch
      above={above}
      searchHeading={text('travel_between')}
      renderSearch={(onSearchIsOpened) =>
        stopSearch ? (
          <SearchContainer
            {...stopSearch}
            onStopsGone={choice.forgetStops}
            onToAndFromSelected={choice.selectStops}
            onSearchIsOpened={onSearchIsOpened}
          />
        ) : null
      }
      below={
        stopSearch ? (
          <SeasonTicketOptions
            choice={choice}
            originForTracking={originForTracking}
            isOnlyForTrains={isOnlyForTrains}
          />
        ) : null
      }
      footer={
        hasFooter ? (
          <SeasonTicketFooter
            kind={kind}
            selectedProduct={selectedProduct}
            passengerChoice={{
              availablePassengers: [...passengers, ...(staffPassengers ?? [])],
              selectedPassenger,
              setSelectedPassenger: choice.setSelectedPassenger,
            }}
            primaryButtonText={text('continue')}
            onPressPrimaryButton={goOn}
          />
        ) : null
      }
    />
  );
}

interface SeasonTicketOptionsProps {
  choice: SeasonTicketChoice;
  originForTracking: string;
  isOnlyForTrains: boolean;
}

/** The part below the stops: start, duration and important information. */
function SeasonTicketOptions({ choice, originForTracking, isOnlyForTrains }: SeasonTicketOptionsProps) {
  const { productsDataLoadable, start } = choice;
  return (
    <>
      <ViaZoneBox {...choice.viaZones} isLoading={isLoading(productsDataLoadable)} />
      <TickerMessageForDestination destination="checkout" marginHorizontal={0} />
      <DateSelection
        selectedTime={start.startTime}
        onDatetimeChanged={start.setStartTime}
        originForTracking={originForTracking}
      />
      {isOnlyForTrains ? (
        <EmployeeInfoBox type={MessageBoxType.INFO} />
      ) : (
        <ZonesInfoMessage productsDataLoadable={productsDataLoadable} originForTracking={originForTracking} />
      )}
      <SeasonTicketProductSelector
        productsDataLoadable={productsDataLoadable}
        selectedProduct={choice.selectedProduct}
        onSelectProduct={choice.setSelectedProduct}
        onTryAgain={choice.searchAgain}
      />
    </>
  );
}
