import { useAtomValue, useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { useMemo } from 'react';
import { AccommodationType } from '../../../../travel/offers/AccommodationType';
import type { AccommodationOnLeg, LegInGroup } from '../../../../travel/offers/LegInGroup';
import { findLegOnOrder, isPlaceOnOrder, isTicketOnOrder } from '../../../../travel/orders/choicesOnOrder';
import { bookPriceConfigurations, changeAccommodationV2 } from '../../../../travel/orders/orderApi';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { replaceWish } from '../../replaceWish';
import { createPurchaseAtom } from './createPurchaseAtom';
import { isGroupSelected } from './groupProgress';
import { groupsAtom, type SelectedGroup } from './groupState';
import { getSegmentIdOfLeg, isHeldOrder, useUpdateOrder } from './orderState';
import type { SelectedPlaceOption } from './placeSelection';
import { hasUpgradedAtom } from './upgradeState';
import { useOrderFailure } from './useOrderFailure';

type Seats = NonNullable<ReturnType<typeof findLegOnOrder>>['seats'];

/** Everything that an order stores about a leg's accommodation. Each change sends all of it. */
interface Place {
  accommodation: AccommodationOnLeg;
  /** Only for accommodation that is sold by the compartment. */
  numberOfSleepingCompartments?: number | undefined;
  wishes: SelectedPlaceOption[];
}

interface ChosenAccommodation extends Place {
  type: 'selected';
  /** The seats that the order has reserved on the leg. */
  seats: Seats;
  /** Whether the traveller has tried to continue without a required option. */
  showWarning?: boolean;
}

/** "not-offered" is a leg without any choice of place, such as on a local train. */
type Choice = ChosenAccommodation | { type: 'not-selected'; showWarning: boolean } | { type: 'not-offered' };

export type AccommodationStateOnLeg = Choice & {
  legId: string;
  /** The last pressed choice, while it is being sent to the order. */
  wanted?: Place | undefined;
};

/** The accommodation that a leg has, or will have once the order has changed. */
export function getPlace(state: AccommodationStateOnLeg | undefined): Place | undefined {
  if (state?.wanted) return state.wanted;
  return state?.type === 'selected' ? state : undefined;
}

/** One entry for each leg of the chosen groups; empty until the traveller leaves the ticket-type step. */
export const accommodationStatesAtom = createPurchaseAtom<AccommodationStateOnLeg[]>({
  key: 'BookingAccommodation',
  default: [],
});

export function getPreselectedAccommodation(
  { availableAccommodations }: LegInGroup,
  isSelected = false,
): AccommodationOnLeg | undefined {
  const onSale = availableAccommodations.filter(({ soldOut }) => !soldOut);
  return !isSelected && onSale.length === 1 ? onSale[0] : undefined;
}

export const getMinimumCompartmentCountIfSleep = ({
  accommodationType,
  limit,
}: AccommodationOnLeg): number | undefined =>
  accommodationType === AccommodationType.SLEEP ? limit?.minimum : undefined;

const getSeatsOnLeg = (order: BookingDetails, legId: string): Seats => findLegOnOrder(order, legId)?.seats ?? [];

function toInitialState(leg: LegInGroup, order: BookingDetails): AccommodationStateOnLeg {
  const { legId, availableAccommodations } = leg;
  const accommodation = getPreselectedAccommodation(leg);
  if (availableAccommodations.length === 0) return { legId, type: 'not-offered' };
  if (!accommodation) return { legId, type: 'not-selected', showWarning: false };
  return {
    legId,
    type: 'selected',
    accommodation,
    seats: getSeatsOnLeg(order, legId),
    numberOfSleepingCompartments: getMinimumCompartmentCountIfSleep(accommodation),
    wishes: [],
  };
}

const getChosenAccommodations = (groups: SelectedGroup[], order: BookingDetails) =>
  groups.flatMap(({ segmentId, group }) =>
    group.legsInGroup.flatMap((leg) => {
      const accommodation = getPreselectedAccommodation(leg);
      if (!accommodation) return [];
      const { accommodationType } = accommodation;
      return { segmentId: getSegmentIdOfLeg(order, leg.legId) ?? segmentId, legId: leg.legId, accommodationType };
    }),
  );

/** Whether the order holds these tickets with the places that are chosen for them. */
const areGroupsOnOrder = (groups: SelectedGroup[], order: BookingDetails): boolean =>
  groups.every(
    ({ group }) =>
      isTicketOnOrder(order, group.priceConfigurationIds) &&
      group.legsInGroup.every(
        (leg) =>
          findLegOnOrder(order, leg.legId)?.selectedAccommodation?.accommodationType ===
          getPreselectedAccommodation(leg)?.accommodationType,
      ),
  );

interface Services {
  store: ReturnType<typeof useStore>;
  changeOrder: ReturnType<typeof useUpdateOrder>['changeOrder'];
  showOrderFailure: ReturnType<typeof useOrderFailure>;
}

async function initiate(
  { store, changeOrder, showOrderFailure }: Services,
  groups: SelectedGroup[],
  order: BookingDetails,
) {
  const ids = groups.flatMap(({ group }) => group.priceConfigurationIds);
  const chosen = getChosenAccommodations(groups, order);
  // While the answer is on its way, the traveller may leave, or pick another ticket type.
  const isStillWanted = () =>
    isHeldOrder(store, order.id) &&
    groups.every(({ segmentId, group }) => isGroupSelected(store.get(groupsAtom), segmentId, group.name));
  try {
    const booked = await changeOrder(
      order,
      () => bookPriceConfigurations(order.id, ids, chosen),
      (now) => areGroupsOnOrder(groups, now),
    );
    if (!isStillWanted()) return false;
    store.set(hasUpgradedAtom, false); // the new tickets can be upgraded again
    const legs = groups.flatMap(({ group }) => group.legsInGroup);
    store.set(
      accommodationStatesAtom,
      legs.map((leg) => toInitialState(leg, booked)),
    );
    return true;
  } catch (error) {
    if (isStillWanted()) showOrderFailure(order.id, error);
    return false;
  }
}

async function changeOnOrder(
  { store, changeOrder, showOrderFailure }: Services,
  order: BookingDetails,
  { legId, segmentId }: { legId: string; segmentId: string },
  wanted: Place,
) {
  const { numberOfSleepingCompartments: compartments, wishes: options } = wanted;
  const { accommodationType } = wanted.accommodation;
  const setLeg = (change: (state: AccommodationStateOnLeg) => AccommodationStateOnLeg) => {
    // The next purchase can contain the same legs.
    if (!isHeldOrder(store, order.id)) return;
    store.set(accommodationStatesAtom, (states) =>
      states.map((state) => (state.legId === legId ? change(state) : state)),
    );
  };
  /** The traveller may have chosen again since. */
  const getStillWanted = (state: AccommodationStateOnLeg) => (state.wanted === wanted ? undefined : state.wanted);
  setLeg((state) => ({ ...state, wanted }));
  try {
    const changed = await changeOrder(
      order,
      () => changeAccommodationV2(order.id, segmentId, legId, accommodationType, options, compartments),
      (now) => isPlaceOnOrder(now, legId, { accommodationType, options, compartments }),
    );
    const seats = getSeatsOnLeg(changed, legId);
    setLeg((state) =>
      // After a long wait, a newer choice may have been saved first.
      state.type === 'selected' && !state.wanted
        ? state
        : { ...state, type: 'selected', ...wanted, seats, wanted: getStillWanted(state) },
    );
  } catch (error) {
    // Only report the failure if the traveller hasn't chosen another accommodation since.
    const isStillWanted = store.get(accommodationStatesAtom).some((state) => state.wanted === wanted);
    setLeg((state) => ({ ...state, wanted: getStillWanted(state) }));
    if (isStillWanted) showOrderFailure(order.id, error);
  }
}

/** Updates a wish to what the order holds. A wish that the traveller hasn't made stays open. */
function followWish(wish: SelectedPlaceOption, { selections = [] }: AccommodationOnLeg): SelectedPlaceOption {
  const selectedType = selections.find(({ type }) => type === wish.optionType)?.selectedType;
  if (!selectedType || selectedType === wish.selectedType) return wish;
  return { ...wish, selectedType: selectedType as SelectedPlaceOption['selectedType'] };
}

/** Shows the accommodation that the order really holds, for example after the answer to a change was lost. */
export function syncPlacesFromOrder({ get, set }: Services['store'], order: BookingDetails): void {
  const offered = get(groupsAtom).flatMap((state) => (state.type === 'selected' ? state.group.legsInGroup : []));
  const follow = (state: AccommodationStateOnLeg): AccommodationStateOnLeg => {
    const { selectedAccommodation: held, seats = [] } = findLegOnOrder(order, state.legId) ?? {};
    if (!held || state.type !== 'selected' || state.wanted) return state;
    const isSame = held.accommodationType === state.accommodation.accommodationType;
    const accommodation = isSame
      ? state.accommodation
      : offered
          .find(({ legId }) => legId === state.legId)
          ?.availableAccommodations.find(({ accommodationType }) => accommodationType === held.accommodationType);
    if (!accommodation) return state;
    const known = getDetails(accommodation, state);
    const numberOfSleepingCompartments = known.count && (held.selectedQuantity ?? known.count); // also set for seats
    const wishes = known.wishes.map((wish) => followWish(wish, held));
    const isShown = isSame && numberOfSleepingCompartments === known.count;
    if (isShown && wishes.every((wish, index) => wish === known.wishes[index])) return state;
    return { ...state, accommodation, seats, numberOfSleepingCompartments, wishes };
  };
  const states = get(accommodationStatesAtom);
  const followed = states.map(follow);
  if (followed.some((state, index) => state !== states[index])) set(accommodationStatesAtom, followed);
}

/** An unchanged accommodation keeps its compartments and wishes; a new one starts without. */
function getDetails(accommodation: AccommodationOnLeg, current: Place | undefined) {
  const isSame = current?.accommodation.name === accommodation.name;
  if (!isSame) return { count: getMinimumCompartmentCountIfSleep(accommodation), wishes: [] };
  return { count: current.numberOfSleepingCompartments, wishes: current.wishes };
}

export function useAccommodationState() {
  const accommodationStates = useAtomValue(accommodationStatesAtom);
  const store = useStore();
  const { changeOrder } = useUpdateOrder();
  const showOrderFailure = useOrderFailure();
  const operations = useMemo(() => {
    const services = { store, changeOrder, showOrderFailure };
    return {
      /** Books the chosen ticket types. Resolves with false if that fails, after telling the traveller. */
      initiateAccommodationsState: (selectedGroups: SelectedGroup[], order: BookingDetails): Promise<boolean> =>
        initiate(services, selectedGroups, order),
      /** If the change fails, the earlier choice stays. The traveller is told, unless they chose again since. */
      async updateAccommodationState(
        legId: string,
        order: BookingDetails,
        states: AccommodationStateOnLeg[],
        selectedGroups: SelectedGroup[],
        accommodation: AccommodationOnLeg,
        numberOfSleepingCompartments?: number,
        selectedPlaceOption?: SelectedPlaceOption,
      ): Promise<void> {
        const isOnLeg = (one: { legId: string }) => one.legId === legId;
        const segmentId =
          getSegmentIdOfLeg(order, legId) ??
          selectedGroups.find(({ group }) => group.legsInGroup.some(isOnLeg))?.segmentId;
        if (segmentId === undefined) return;
        const { count, wishes } = getDetails(accommodation, getPlace(states.find(isOnLeg)));
        const wanted = {
          accommodation,
          numberOfSleepingCompartments: numberOfSleepingCompartments ?? count,
          wishes: selectedPlaceOption ? replaceWish(wishes, selectedPlaceOption) : wishes,
        };
        await changeOnOrder(services, order, { legId, segmentId }, wanted);
      },
      /** Copies the seats from an order that was changed elsewhere. */
      updateSeats: (order: BookingDetails) =>
        store.set(accommodationStatesAtom, (all) =>
          all.map((state) =>
            state.type === 'selected' ? { ...state, seats: getSeatsOnLeg(order, state.legId) } : state,
          ),
        ),
      enableAccommodationWarning: (legId: string) =>
        store.set(accommodationStatesAtom, (all) =>
          all.map((state) =>
            state.type === 'not-offered' || state.legId !== legId ? state : { ...state, showWarning: true },
          ),
        ),
      resetAccommodationState: () => store.set(accommodationStatesAtom, RESET),
    };
  }, [store, changeOrder, showOrderFailure]);
  return { accommodationStates, ...operations };
}
