/*
 * Carries out a ticket change in three steps: the ticket, then the choices that it dropped, then
 * the seats. Each step waits for the one before, and the order that the first returns is what the
 * second compares with. The held order can be replaced during a wait, so the ticket and seat steps
 * check that this order is still held before they write the answer to shared state.
 */
import { useAtom, useStore } from 'jotai';
import { getNsrCode } from '../../../../../travel/legs/getNsrCode';
import { isTicketOnOrder } from '../../../../../travel/orders/choicesOnOrder';
import type { BookedLeg } from '../../../../../travel/orders/journeyRecords';
import { bookPriceConfigurations, getBookingDetails } from '../../../../../travel/orders/orderApi';
import type { BookingDetails } from '../../../../../travel/orders/orderRecords';
import { getFromAndToStop, getLegsOnOrder } from '../../../../../travel/orders/segments';
import { bookingStackTexts } from '../../bookingStackTexts';
import { getAccommodationStateOnLeg } from '../../state/accommodationQueries';
import { useAccommodationState } from '../../state/accommodationState';
import { useGroupState } from '../../state/groupState';
import { getSegmentIdOfLeg, isHeldOrder, useUpdateOrder } from '../../state/orderState';
import { hasUpgradedAtom, isUpgradingAtom } from '../../state/upgradeState';
import { useOrderFailure } from '../../state/useOrderFailure';
import { handleReserveSeats } from './handleReserveSeats';
import type { SuggestedOffer } from './suggestedOffer';

/** Changes the ticket type of an order. Keeps the accommodation, wishes, add-ons and seats. */
export function useUpgrade(order: BookingDetails, leg: BookedLeg) {
  const store = useStore();
  const [hasUpgraded, setHasUpgraded] = useAtom(hasUpgradedAtom);
  const [isUpgrading, setIsUpgrading] = useAtom(isUpgradingAtom);
  const { changeOrder, updateAddonsOnOrder } = useUpdateOrder();
  const { groupStates, updateGroupState } = useGroupState();
  const { accommodationStates, updateAccommodationState, updateSeats } = useAccommodationState();
  const showOrderFailure = useOrderFailure();
  const legId = leg.originalLeg.id;
  // Reads the store at the time of the call; values from the render could be out of date after an
  // await.
  const isHeld = () => isHeldOrder(store, order.id);

  const changeTicket = async ({ group, accommodation: { accommodationType } }: SuggestedOffer) => {
    const segmentId = getSegmentIdOfLeg(order, legId) ?? '';
    const chosen = [{ segmentId, legId, accommodationType }];
    // The last function recognises the new ticket on the order, so a change whose answer was lost
    // still counts as done.
    const changed = await changeOrder(
      order,
      () => bookPriceConfigurations(order.id, group.priceConfigurationIds, chosen),
      (now) => isTicketOnOrder(now, group.priceConfigurationIds),
    );
    // Undefined stops the whole upgrade: the group state and the flag may now belong to another
    // purchase.
    if (!isHeld()) return undefined;
    const segmentOfferId = groupStates[0]?.segmentId;
    if (segmentOfferId !== undefined) updateGroupState(segmentOfferId, group);
    setHasUpgraded(!hasUpgraded);
    return changed;
  };

  /** The new ticket comes without the earlier wishes. */
  const bringChoicesAlong = async (changed: BookingDetails, { accommodation }: SuggestedOffer) => {
    const place = getAccommodationStateOnLeg(accommodationStates, legId);
    // A missing number of sleeping compartments counts as one, so it takes a wish or at least two
    // compartments to cause an update.
    const hasDetails =
      place?.type === 'selected' && (place.wishes.length > 0 || (place.numberOfSleepingCompartments ?? 1) > 1);
    if (hasDetails) await updateAccommodationState(legId, changed, accommodationStates, [], accommodation);
    const [changedLeg] = getLegsOnOrder(changed);
    // Add-ons are sent again only if the leg had some and the changed leg has none; a leg that
    // kept some is left alone.
    const hasLostAddons = leg.selectedLegAddons.length > 0 && changedLeg?.selectedLegAddons.length === 0;
    if (hasLostAddons) await updateAddonsOnOrder(changed, legId, leg.selectedLegAddons);
  };

  const keepSeats = async (type: string) => {
    const { from, to } = getFromAndToStop(leg);
    const codes = [from, to].map((stop) => getNsrCode(stop?.externalReferences) ?? '');
    const [fromCode = '', toCode = ''] = codes;
    // Uses the order from before the ticket change, since that one lists the seats to keep.
    const changed = await changeOrder(order, async () => {
      await handleReserveSeats(order, type, fromCode, toCode);
      return getBookingDetails(order.id); // a seat can cost extra
    });
    if (isHeld()) updateSeats(changed);
  };

  const upgrade = async (suggestion: SuggestedOffer) => {
    // Ignores another press while the shared flag says that a change is running.
    if (isUpgrading) return;
    setIsUpgrading(true);
    try {
      const changed = await changeTicket(suggestion);
      if (!changed) return;
      await bringChoicesAlong(changed, suggestion);
      // Has its own catch because the ticket has already changed by now: the traveller is told
      // about the seats, and the upgrade stands.
      await keepSeats(suggestion.accommodation.accommodationType).catch((error) =>
        showOrderFailure(order.id, error, bookingStackTexts('keep_seats_error')),
      );
    } catch (error) {
      showOrderFailure(order.id, error);
    } finally {
      setIsUpgrading(false);
    }
  };
  return { upgrade, hasUpgraded, isUpgrading };
}
