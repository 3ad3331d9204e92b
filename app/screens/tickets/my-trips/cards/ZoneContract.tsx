import type { StyleProp, ViewStyle } from 'react-native';
import { colors as palette } from '../../../../components/colors';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { TicketZoneOutline24Icon } from '../../../../design-system/icons';
import { TicketCard } from '../../../../travel/trips/card-parts/TicketCard';
import { ticketCardTexts } from '../../../../travel/trips/card-parts/ticketCardTexts';
import { getContractValidityText, getContractZoneText } from '../../../../travel/trips/id-tickets/contractTexts';
import { isContractExpired } from '../../../../travel/trips/id-tickets/contractValidity';
import type { IdTicketContract } from '../../../../travel/trips/id-tickets/idTicketContract';
import { ContractProgressBar } from '../../id-ticket/ContractProgressBar';
import { useAbtCanBeInspected } from '../../id-ticket/useAbtCanBeInspected';

const events = createAnalyticsEvents('HOME_SCREEN_TICKET_PRESSED');

interface ZoneContractProps {
  contract: IdTicketContract;
  /** The contract itself doesn't say so. */
  isCancelled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The card of an ID ticket, used in the lists and on the home screen. */
export function ZoneContract({ contract, isCancelled = false, style }: ZoneContractProps) {
  const navigation = useNavigation();
  const canBeInspected = useAbtCanBeInspected();
  const open = () => {
    const screen = TicketsStackRoute.ZONE_CONTRACT_DETAILS;
    navigation.navigate(MainAppRoute.TICKETS_STACK, { screen, params: { contract, isCancelled } });
    events.HOME_SCREEN_TICKET_PRESSED({ type: 'ZoneContractTicket' });
  };
  return (
    <TicketCard
      icon={<TicketZoneOutline24Icon color={isCancelled || isContractExpired(contract) ? 'darkGrey' : 'darkBlue'} />}
      title={getContractZoneText(contract)}
      middle={
        <ContractProgressBar
          contract={contract}
          isCancelled={isCancelled}
          color={palette.darkBlueContrast}
          backgroundColor={canBeInspected ? palette.lightBlue : palette.lightBlue40}
        />
      }
      line={isCancelled ? ticketCardTexts('cancelled') : getContractValidityText(contract)}
      linkText={ticketCardTexts('ticket_details')}
      onPress={open}
      style={style}
    />
  );
}
