import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { isNetworkError } from '../../../core/http/TavoError';
import { trackLatestPress } from '../../../core/lifecycle/trackLatestPress';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useUserProfile } from '../../../core/session/loginState';
import { useAppRegionContext } from '../../../core/texts/appRegionState';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { getBookableItineraryOffer, type ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import { deleteUnpaidOrder } from '../../../travel/orders/keptOrders';
import type { RebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';
import { createRebuySingleTicketOrder, type RebuyOrder } from './createRebuySingleTicketOrder';
import { stepfareCardActionTexts as text } from './stepfareCardActionTexts';

/** Only part of the journey can be bought here. */
export interface PartQuestion {
  itinerary: ItineraryV2;
  offer: ItineraryOffer;
  answer: (isWanted: boolean) => void;
}

/** Milliseconds until the drawer has closed, so that the alert is visible. */
const ALERT_DELAY = 500;
/** Milliseconds for five requests. In a tunnel an answer can stay away for minutes. */
const PATIENCE = 60_000;

interface RebuyOptions {
  /** Whether the purchase started at a period's card. */
  fromHomeScreen?: boolean;
  /** Replaces the default texts. */
  failureText?: string;
}

/** Orders a ticket again and opens the order, or deletes it if the traveller has left. */
export function useRebuyOrder(onDone: () => void, { fromHomeScreen = true, failureText }: RebuyOptions = {}) {
  const navigation = useNavigation();
  const [profile] = useUserProfile();
  const { appRegion } = useAppRegionContext();
  const { showAlert } = useAlertState();
  const [isLoading, setIsLoading] = useState(false);
  const [question, setQuestion] = useState<PartQuestion>();
  const current = useRef<symbol>(undefined);

  const ask = (itinerary: ItineraryV2, offer: ItineraryOffer) =>
    new Promise<boolean>((resolve) => {
      const answer = (isWanted: boolean) => {
        setQuestion(undefined);
        resolve(isWanted);
      };
      setQuestion({ itinerary, offer, answer });
    });

  const tellFailure = (isOffline: boolean) => {
    const defaultText = failureText ?? text(isOffline ? 'no_network' : 'error_message');
    setTimeout(() => showAlert({ defaultText }), ALERT_DELAY);
  };

  const order = async (rebuyItem: RebuySingleTicket): Promise<void> => {
    if (current.current) return;
    const own = Symbol('order');
    current.current = own;
    const isNewest = trackLatestPress();
    const isWanted = () => current.current === own && navigation.isFocused() && isNewest();
    setIsLoading(true);
    let created: RebuyOrder | null | undefined;
    try {
      created = await createRebuySingleTicketOrder(rebuyItem, appRegion, profile, async (itinerary, offer) => {
        const isWhole = getBookableItineraryOffer(offer).segmentOffers.length === offer.segmentOffers.length;
        return isWanted() && (isWhole || (await ask(itinerary, offer)));
      });
    } catch (error) {
      if (isWanted()) tellFailure(isNetworkError(error));
    }
    if (created && isWanted()) {
      navigation.navigate(MainAppRoute.REPEAT_PURCHASE_SINGLE_TICKET, { ...created, rebuyItem, fromHomeScreen });
    } else if (created) deleteUnpaidOrder(created.bookingDetails.id);
    if (current.current !== own) return;
    leave();
    if (created !== null) onDone();
  };

  const leave = () => {
    current.current = undefined;
    setIsLoading(false);
    question?.answer(false);
  };
  // If the order still arrives, it is deleted.
  const giveUp = useEffectEvent(() => {
    leave();
    onDone();
    if (navigation.isFocused()) tellFailure(true);
  });
  // The time limit pauses while the traveller is being asked.
  useEffect(() => {
    if (!isLoading || question) return;
    const limit = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(limit);
  }, [isLoading, question]);
  useEffect(
    () => () => {
      current.current = undefined;
    },
    [],
  );
  return { isLoading, question, order, leave };
}
