import { useUserProfile } from '../../../core/session/loginState';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { LadderfareOutline24Icon, TicketOutline24Icon } from '../../../design-system/icons';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import {
  type RebuySingleTicket,
  useRemoveRebuySingleTicketItem,
} from '../../../travel/recent-purchases/rebuySingleTickets';
import { PartQuestionBox } from '../../period-discounts/rebuy/PartQuestionBox';
import { useRebuyOrder } from '../../period-discounts/rebuy/useRebuyOrder';
import { expressPurchaseTexts as text } from '../expressPurchaseTexts';
import type { RebuyButtonProps } from './ExpressPurchaseContainer';
import { RebuyCard } from './RebuyCard';
import { useFindNextDeparture } from './useFindNextDeparture';

/** A journey that the traveller makes again and again: one press orders its next departure. */
export function RebuySingleTicketButton({ ticket, style }: RebuyButtonProps<RebuySingleTicket>) {
  const { removeRebuySingleTicketItem } = useRemoveRebuySingleTicketItem();
  const findNextDeparture = useFindNextDeparture();
  const [profile] = useUserProfile();
  const { isLoading, question, order } = useRebuyOrder(doNothingAndReturnUndefined, {
    fromHomeScreen: false,
    failureText: text('error'),
  });
  const { from, to, addons = [], wasLadderfarePurchase, id } = ticket;
  const Icon = wasLadderfarePurchase ? LadderfareOutline24Icon : TicketOutline24Icon;
  return (
    <>
      <RebuyCard
        style={style}
        icon={<Icon color="pine" />}
        title={getFromAndToText({ from: from.userQuery.searchTerm, to: to.userQuery.searchTerm })}
        description={text('next_departure')}
        isBusy={isLoading}
        // An order needs a signed-in traveller and can't include bicycles. In other cases, open the planner.
        onPress={() => (profile && addons.length === 0 ? order(ticket) : findNextDeparture(ticket))}
        onRemove={() => removeRebuySingleTicketItem(id)}
      />
      <PartQuestionBox question={question} />
    </>
  );
}
