import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { FlexTicketStackRoute } from '../../../core/navigation/routes/FlexTicketStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { hasValue } from '../../../core/remoteData/LocalLoadable';
import { Box } from '../../../design-system/Box';
import { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { SeasonTicketFooter } from '../../period-purchase/footers/SeasonTicketFooter';
import { DateSelection } from '../../period-purchase/start-time/DateSelection';
import { PageWithStopSearch } from '../../stop-and-zone-search/PageWithStopSearch';
import { SearchContainer } from '../../stop-and-zone-search/SearchContainer';
import { DateSelectionHeader } from './DateSelectionHeader';
import type { FlexTicketOrderParams } from './FlexTicketOrderParams';
import { FlexTicketProductSelector } from './FlexTicketProductSelector';
import { flexTicketTexts as text } from './flexTicketTexts';
import { ReadMoreModal } from './ReadMoreModal';
import { useFlexTicketProductsData } from './useFlexTicketProductsData';

/** The choice of stations, start, number of rides and passenger. */
export function SearchScreen() {
  const navigation = useNavigation();
  const readMore = useDisclosure();
  const choice = useFlexTicketProductsData();
  const { productsDataLoadable, selectedProduct, start, search } = choice;

  const goOn = () => {
    if (!selectedProduct || !search) return;
    const params: FlexTicketOrderParams = {
      selectedProduct,
      startDate: start.getStartTime().clone(),
      fromName: choice.fromName,
      toName: choice.toName,
      stopsKey: choice.stopsKey,
      search,
    };
    navigation.navigate(FlexTicketStackRoute.ORDER_SUMMARY_SCREEN, params);
  };
  return (
    <>
      <PageWithStopSearch
        searchHeading={text('travel_between')}
        renderSearch={(onSearchIsOpened) => (
          <SearchContainer
            operatorFilter={OperatorFilter.TRAIN_SWEDEN_FLEX_TICKETS}
            shouldOpenOnMount
            showMyPosition={false}
            isLocalOperator
            onToAndFromSelected={choice.selectStops}
            onStopsGone={choice.forgetStops}
            onSearchIsOpened={onSearchIsOpened}
          />
        )}
        below={
          <>
            <Box>
              <DateSelectionHeader onOpenReadMoreModal={readMore.onOpen} />
              <DateSelection
                selectedTime={start.startTime}
                onDatetimeChanged={start.setStartTime}
                originForTracking="flex-ticket"
                showLabel={false}
              />
            </Box>
            <FlexTicketProductSelector
              productsDataLoadable={productsDataLoadable}
              selectedProduct={selectedProduct}
              onSelectProduct={choice.setSelectedProduct}
              onTryAgain={choice.searchAgain}
            />
          </>
        }
        footer={
          hasValue(productsDataLoadable) ? (
            <SeasonTicketFooter
              kind="flex"
              selectedProduct={selectedProduct}
              passengerChoice={choice}
              primaryButtonText={text('continue')}
              onPressPrimaryButton={goOn}
            />
          ) : null
        }
      />
      <ReadMoreModal isOpenReadMoreModal={readMore.isOpen} onCloseReadMoreModal={readMore.onClose} />
    </>
  );
}
