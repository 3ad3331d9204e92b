import { FeedbackStackRoute } from '../../../core/navigation/routes/FeedbackStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { FeedbackOriginId } from './FeedbackOriginId';

export interface FeedbackMetaData {
  orderId?: string;
}

/**
 * Opens the feedback form. With an order it is about the purchase, and the older purchase flow has a form of its own.
 */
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
