import { useState } from 'react';
import { MenuNavigationButton } from '../../../components/buttons/MenuNavigationButton';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Column } from '../../../components/layout/Column';
import { NothingToShow } from '../../../components/layout/NothingToShow';
import { Page } from '../../../components/layout/Page';
import { reportIsAtTop } from '../../../components/layout/reportIsAtTop';
import { useBottomInset } from '../../../components/layout/useBottomInset';
import { inKroner } from '../../../core/formatting/moneyTexts';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { RefundKroneOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { GoneNotice } from '../../../travel/trips/card-parts/GoneNotice';
import { ticketCardTexts } from '../../../travel/trips/card-parts/ticketCardTexts';
import {
  getContractAdditionalZoneInformation,
  getContractOperators,
  getContractProductDescription,
  getContractTotalPrice,
  getContractUserDescription,
  getContractValidityLongText,
  getContractZoneText,
} from '../../../travel/trips/id-tickets/contractTexts';
import type { IdTicketContract } from '../../../travel/trips/id-tickets/idTicketContract';
import { myTripsTexts as text } from '../../../travel/trips/myTripsTexts';
import { useHeldTicket } from '../../../travel/trips/trips-state/useHeldTicket';
import { lowercaseZoneInfo } from '../../../travel/trips/validationJourney';
import { CompensationAndDiscountSeasonAndZoneTicketScreen } from '../../compensation/information/CompensationAndDiscountSeasonAndZoneTicketScreen';
import { InspectionButton } from '../../inspection/entry/InspectionButton';
import { SendReceipt } from '../receipt/SendReceipt';
import { ContractProgressBar } from './ContractProgressBar';
import { OperatorMessageBox } from './OperatorMessageBox';

/** The details of an ID ticket, with a button that shows its codes. */
export function ZoneContractDetails() {
  const { contract, isCancelled = false } = useRouteParams<ShownContract>();
  return contract ? <Details contract={contract} isCancelled={isCancelled} /> : <NothingToShow />;
}

interface ShownContract {
  contract: IdTicketContract;
  isCancelled: boolean;
}

function Details({ contract: given, isCancelled }: ShownContract) {
  const { ticket: contract, isGone } = useHeldTicket(given);
  const isOut = isCancelled || isGone;
  const navigation = useNavigation();
  const bottom = useBottomInset();
  const [scrollIsOnTop, setScrollIsOnTop] = useState(true);
  return (
    <Box flex={1}>
      <Page
        isFullWidth
        backgroundColor="lightGrey"
        showsVerticalScrollIndicator={false}
        {...reportIsAtTop(setScrollIsOnTop)}
        style={{ paddingBottom: 96 }}
      >
        {isGone && !isCancelled ? <GoneNotice /> : null}
        <Summary contract={contract} isCancelled={isOut} />
        <PriceAndReference contract={contract} />
        <Actions contract={contract} />
      </Page>
      <InspectionButton
        scrollIsOnTop={scrollIsOnTop}
        onPress={() => navigation.navigate(MainAppRoute.ID_TICKET_INSPECTION_SCREEN, { contract, isCancelled: isOut })}
        style={{ bottom: bottom + 12 }}
      />
    </Box>
  );
}

const Summary = ({ contract, isCancelled }: ShownContract) => (
  <Column padding={3} gap={1}>
    <Text variant="sm">{contract.customerPurchasePackages[0]?.operator.description}</Text>
    <Text variant="lg" fontWeight="bold" accessibilityRole="header">
      {getContractProductDescription(contract)}
    </Text>
    <Box marginVertical={1}>
      <ContractProgressBar contract={contract} isCancelled={isCancelled} />
    </Box>
    <Text variant="sm">{getContractZoneText(contract)}</Text>
    <Text variant="sm">{getContractUserDescription(contract)}</Text>
    <Text variant="sm" fontWeight="bold">
      {isCancelled ? ticketCardTexts('cancelled') : getContractValidityLongText(contract)}
    </Text>
  </Column>
);

const PriceAndReference = ({ contract }: { contract: IdTicketContract }) => (
  <Box backgroundColor="white">
    <Column padding={3} gap={1}>
      <Text variant="md" fontWeight="bold">
        {`${text('total_price')}: ${inKroner(getContractTotalPrice(contract))}`}
      </Text>
      <Box flexDirection="row" flexWrap="wrap">
        <Text variant="md" fontWeight="bold">{`${text('entur_reference')}: `}</Text>
        <Text variant="md" selectable>
          {contract.enturId}
        </Text>
      </Box>
    </Column>
  </Box>
);

function Actions({ contract }: { contract: IdTicketContract }) {
  const compensation = useDisclosure();
  const [operator] = getContractOperators(contract);
  return (
    <Column padding={3}>
      <OperatorMessageBox
        title={text('valid_for')(lowercaseZoneInfo(getContractZoneText(contract)))}
        message={getContractAdditionalZoneInformation(contract)}
      />
      <SendReceipt orderId={contract.enturId} />
      {operator ? (
        <>
          <MenuNavigationButton
            icon={<RefundKroneOutline24Icon />}
            text={text('compensation')}
            textVariant="sm"
            fontWeight="normal"
            onPress={compensation.onOpen}
          />
          <CompensationAndDiscountSeasonAndZoneTicketScreen
            isVisible={compensation.isOpen}
            onClose={compensation.onClose}
            operator={operator}
          />
        </>
      ) : null}
    </Column>
  );
}
