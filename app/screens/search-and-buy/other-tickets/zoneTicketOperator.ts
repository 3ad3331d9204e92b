import type { Loadable } from '../../../core/state/useLoadable';
import { type LocalOperator, LocalOperatorInBooking } from '../../../travel/operators/LocalOperator';
import type { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { getZoneOrSeasonTicketOperatorFromGeopositionOrLocalStorage } from '../../local-operators/preselectedOperator';
import { searchAndBuyTexts as text } from '../searchAndBuyTexts';

/** The operators on sale, the one at the phone's position and the one chosen last. */
export type OperatorSources = [
  operators: Loadable<LocalOperator[]>,
  atPosition: Loadable<OperatorFilter | undefined>,
  stored: Loadable<LocalOperator | undefined>,
];

const names: Partial<Record<LocalOperatorInBooking, string>> = {
  [LocalOperatorInBooking.VOVAV]: 'Vovav',
  [LocalOperatorInBooking.SKYSS]: 'Skyss',
  [LocalOperatorInBooking.BRAKAR]: 'Brakar',
  [LocalOperatorInBooking.KOLUMBUS]: 'Kolumbus',
  [LocalOperatorInBooking.OSTFOLD]: 'Østfold',
  [LocalOperatorInBooking.VESTFOLD_OG_TELEMARK]: 'Vestfold og Telemark',
  [LocalOperatorInBooking.FARTE]: 'Farte',
};

const getOperatorName = ({ id, name }: LocalOperator): string => names[id] ?? name;

/** Names the operator that the traveller will most likely use. */
export function getOperatorDescription(...sources: OperatorSources): string {
  const operator = getZoneOrSeasonTicketOperatorFromGeopositionOrLocalStorage(...sources);
  return operator
    ? `${text('travel_with')} ${getOperatorName(operator)} ${text('and_other_operators')}`
    : text('zone_ticket_button_no_preselected_operator_description');
}
