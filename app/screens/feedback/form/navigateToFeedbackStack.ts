import { FeedbackStackRoute } from '../../../core/navigation/routes/FeedbackStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { FeedbackOriginId } from './FeedbackOriginId';

export interface FeedbackMetaData {
  orderId?: string;
}

/** Feedback with an order is about the purchase, and whoever has bought in the older way gets a form of their own. */
export function navigateToFeedbackStack(navigation: Navigation, metaData?: FeedbackMetaData): void {
  const state = navigation.getParent()?.getState();
  const isInOlderPurchase = state?.routes[state.index]?.name === MainAppRoute.MULTIMODAL_BOOKING_STACK;
  const receipt = isInOlderPurchase ? FeedbackOriginId.MULTIMODAL_RECEIPT : FeedbackOriginId.RECEIPT;
  const originId = metaData?.orderId ? receipt : FeedbackOriginId.DEFAULT;
  navigation.navigate(MainAppRoute.FEEDBACK_STACK, {
    screen: FeedbackStackRoute.GIVE_FEEDBACK_SCREEN,
    params: { originId, metaData },
  });
}
