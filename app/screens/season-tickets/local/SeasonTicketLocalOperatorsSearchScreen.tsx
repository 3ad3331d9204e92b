import { useIsFocused } from '@react-navigation/native';
import { useSetAtom } from 'jotai';
import { SeasonTicketLocalOperatorsStackRoute } from '../../../core/navigation/routes/SeasonTicketLocalOperatorsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { hasValue } from '../../../core/remoteData/LocalLoadable';
import { mapFromSeasonTicketOperatorInBookingToOperatorFilter } from '../../../travel/operators/mapToOperatorFilter';
import type { SeasonTicketOperator } from '../../../travel/operators/SeasonTicketOperator';
import { LocalOperatorSelector } from '../../local-operators/LocalOperatorSelector';
import {
  seasonTicketLocalOperatorAtom,
  useGetOperatorFromGeolocation,
  useGetSeasonTicketLocalOperators,
  useGetSeasonTicketOperatorFromAsyncStorage,
} from '../../local-operators/localOperatorSources';
import { useCurrentLocalOperator } from '../../local-operators/useCurrentLocalOperator';
import { SeasonTicketSearchPage } from '../SeasonTicketSearchPage';
import { SEASON_TICKET_LOCAL_ORIGIN } from './seasonTicketLocalOperatorsTexts';
import { useSeasonTicketLocalProductsData } from './useSeasonTicketLocalProductsData';

/** Sells season tickets of local operators, starting with the one nearby. */
export function SeasonTicketLocalOperatorsSearchScreen() {
  const navigation = useNavigation();
  const { initialOperator } = useRouteParams<{ initialOperator: SeasonTicketOperator }>();
  const operatorsLoadable = useGetSeasonTicketLocalOperators();
  const { currentOperatorLoadable, updateCurrentOperator, keepCurrentOperator } = useCurrentLocalOperator(
    operatorsLoadable,
    useGetOperatorFromGeolocation(),
    useGetSeasonTicketOperatorFromAsyncStorage(),
    useSetAtom(seasonTicketLocalOperatorAtom),
    { presetOperator: initialOperator, isHeld: !useIsFocused() },
  );
  const operator = hasValue(currentOperatorLoadable) ? currentOperatorLoadable.content : undefined;
  const choice = useSeasonTicketLocalProductsData(operator);
  return (
    <SeasonTicketSearchPage
      kind="local"
      choice={choice}
      originForTracking={SEASON_TICKET_LOCAL_ORIGIN}
      above={
        <LocalOperatorSelector
          setCurrentOperator={updateCurrentOperator}
          operatorsLoadable={operatorsLoadable}
          currentOperatorLoadable={currentOperatorLoadable}
          originForTracking={SEASON_TICKET_LOCAL_ORIGIN}
        />
      }
      stopSearch={
        operator && {
          operatorFilter: mapFromSeasonTicketOperatorInBookingToOperatorFilter(operator.id),
          isLocalOperator: true,
          showZoneInfo: true,
          onEdited: keepCurrentOperator,
        }
      }
      onContinue={(params) => navigation.navigate(SeasonTicketLocalOperatorsStackRoute.ORDER_SUMMARY_SCREEN, params)}
    />
  );
}
