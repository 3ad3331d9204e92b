import { RetryButton } from '../../../components/buttons/RetryButton';
import { txt } from '../../../components/dialogs/alertTexts';
import { NavigationTopBar } from '../../../components/layout/NavigationTopBar';
import { Page } from '../../../components/layout/Page';
import { TickerMessageForDestination } from '../../../components/messages/TickerMessageForDestination';
import { isError, isLoading } from '../../../core/remoteData/FetchRequestState';
import { useRetry } from '../../../core/remoteData/failedReads';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { ColorSpinner } from '../../../design-system/Spinners';
import { getLocalOperators, getOperators } from '../../../travel/period-products/seasonTicketApi';
import { useReloadGeoLocation } from '../../local-operators/localOperatorSources';
import { LocalOperatorsButton } from './LocalOperatorsButton';
import { operatorSelectionTexts as text } from './operatorSelectionTexts';
import { BusOperatorsButton, TrainOperatorsButton } from './vehicleButtons';

/** The choice between season tickets for trains, the operator's own buses and local traffic. */
export function OperatorSelectionScreen() {
  const { trainOperators, localOperators, tryAgain } = useOperators();
  const cards = (
    <>
      <TrainOperatorsButton trainOperatorsRequest={trainOperators} />
      <BusOperatorsButton operatorsRequest={trainOperators} />
      <LocalOperatorsButton localOperatorsRequest={localOperators} />
      {isError(trainOperators) || isError(localOperators) ? <RetryButton onRetry={tryAgain} /> : null}
    </>
  );
  return (
    <Box flex={1} backgroundColor="lightGrey">
      <NavigationTopBar title={text('season_ticket_header')} hideCloseButton />
      <Page backgroundColor="lightGrey" padding={3} gap={2}>
        <TickerMessageForDestination destination="seasonTicket" marginHorizontal={0} />
        <Heading variant="md" fontWeight="bold">
          {text('choose_season_ticket_type')}
        </Heading>
        {isLoading(trainOperators) || isLoading(localOperators) ? (
          <Box alignItems="center" accessible accessibilityRole="progressbar" accessibilityLabel={txt('loading')}>
            <ColorSpinner width={40} />
          </Box>
        ) : (
          cards
        )}
      </Page>
    </Box>
  );
}

/** The operators that sell season tickets. Loads missing ones again when the network returns. */
function useOperators() {
  const [trainOperators, loadTrainOperators] = useScreenData(getOperators);
  const [localOperators, loadLocalOperators] = useScreenData(getLocalOperators);
  const reloadOperatorHere = useReloadGeoLocation();
  const tryAgain = () => {
    if (isError(trainOperators)) loadTrainOperators();
    if (!isError(localOperators)) return;
    loadLocalOperators();
    reloadOperatorHere();
  };
  useRetry(isError(localOperators), reloadOperatorHere);
  return { trainOperators, localOperators, tryAgain };
}
