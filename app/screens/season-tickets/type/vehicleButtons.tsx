import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { SeasonTicketBusStackRoute } from '../../../core/navigation/routes/SeasonTicketBusStackRoute';
import { SeasonTicketTrainStackRoute } from '../../../core/navigation/routes/SeasonTicketTrainStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { type FetchRequestState, isError } from '../../../core/remoteData/FetchRequestState';
import { BusFill24Icon, TrainFill24Icon } from '../../../design-system/icons';
import { operatorSelectionTexts as text } from './operatorSelectionTexts';
import { TicketTypeButton } from './TicketTypeButton';

interface TrainOperatorsButtonProps {
  trainOperatorsRequest: FetchRequestState<unknown>;
}

export function TrainOperatorsButton({ trainOperatorsRequest }: TrainOperatorsButtonProps) {
  const navigation = useNavigation();
  const open = () =>
    navigation.navigate(MainAppRoute.SEASON_TICKET_TRAIN_STACK, { screen: SeasonTicketTrainStackRoute.SEARCH_SCREEN });
  return (
    <TicketTypeButton
      failureText={isError(trainOperatorsRequest) ? text('could_not_find_train_operators') : undefined}
      icon={<TrainFill24Icon color="white" />}
      title={text('season_ticket_train')}
      onPress={open}
    >
      {text('season_ticket_train_info_text')}
    </TicketTypeButton>
  );
}

interface BusOperatorsButtonProps {
  /** The request for train operators. Buses have no request of their own. */
  operatorsRequest: FetchRequestState<unknown>;
}

export function BusOperatorsButton({ operatorsRequest }: BusOperatorsButtonProps) {
  const navigation = useNavigation();
  const open = () =>
    navigation.navigate(MainAppRoute.SEASON_TICKET_BUS_STACK, { screen: SeasonTicketBusStackRoute.SEARCH_SCREEN });
  return (
    <TicketTypeButton
      failureText={isError(operatorsRequest) ? text('could_not_find_bus_operators') : undefined}
      icon={<BusFill24Icon color="white" />}
      title={text('season_ticket_bus')}
      onPress={open}
    >
      {text('season_ticket_bus_info_text')}
    </TicketTypeButton>
  );
}
