import { useAtomValue } from 'jotai';
import { appStore } from '../../../core/state/appStore';
import type { IdTicketContract } from '../id-tickets/idTicketContract';
import { activeContractsAtom } from './activeContracts';

/** The contract as the service tells it now; as it was given when it is none of the active ones. */
export const useActiveContract = (shown: IdTicketContract): IdTicketContract =>
  useAtomValue(activeContractsAtom, { store: appStore }).find(({ id }) => id === shown.id) ?? shown;
