import { atom } from 'jotai';
import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { endpoints } from '../../../core/http/userServiceEndpoints';
import { retryCountAtom } from '../../../core/remoteData/failedReads';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { useLoadable } from '../../../core/state/useLoadable';
import { randomUuid } from '../../../platform/randomUuid';
import type { Passenger } from '../Passenger';
import { UnSaveablePassengerCategoryType } from '../PassengerCategory';
import { type EmployeeTicketRights, EmployeeTicketRightsDecoder } from './EmployeeTicketRights';
import { personnelTicketRightsFetchedAtom } from './personnelTicketRightsFetched';

const RightsResponseDecoder = JsonDecoder.array(EmployeeTicketRightsDecoder, 'EmployeeTicketRightsResponse');

/** Rejects on failure, which isn't the same as an empty list. */
export const fetchPersonnelTicketRightsV2 = async (
  userId: string,
  patience?: number,
): Promise<EmployeeTicketRights[]> =>
  RightsResponseDecoder.decodeToPromise(
    await baseFetch(endpoints.employeeTicketRightsV2(userId), { method: 'GET', patience }),
  );

/** The user's rights. After a failure the list is empty until the next attempt. */
export const personnelTicketRightsSelector = atom(async (get) => {
  get(personnelTicketRightsFetchedAtom);
  const userId = get(userIdAtom);
  try {
    return userId ? await fetchPersonnelTicketRightsV2(userId) : [];
  } catch {
    get(retryCountAtom); // makes the next attempt load again
    return [];
  }
});
personnelTicketRightsSelector.debugLabel = GlobalStateKeys.PersonnelTicketRights;

export const usePersonnelTicketRights = () => useLoadable(personnelTicketRightsSelector);

/** Every call creates a new id. Use `personnelPassengersAreTheSame` to compare the rights of two passengers. */
export const mapEmployeeTicketRightsToPassenger = (right: EmployeeTicketRights): Passenger => ({
  id: randomUuid(),
  displayName: right.name,
  isUser: right.isUser,
  categories: [
    {
      type: UnSaveablePassengerCategoryType.PersonnelTicket,
      selectedContractUuid: right.contractsForUser[0]?.uuid ?? '',
      contractsForUser: right.contractsForUser,
      typeOfContract: right.typeOfContract,
      coupons: right.coupons,
    },
  ],
});
