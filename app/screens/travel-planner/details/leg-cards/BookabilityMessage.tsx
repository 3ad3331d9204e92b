/*
 * Turns a leg's booking status into an expandable box, or into nothing. The texts sent with the
 * status win, and the general purchase texts fill the gaps only when the leg can't be bought.
 */
import { useTheme } from '../../../../design-system/OrbelProvider';
import { ExpandableMessageBox } from '../../../../travel/leg-cards/ExpandableMessageBox';
import { type SegmentBookingStatus, SegmentBookingStatusType } from '../../../../travel/offers/SegmentBookingStatus';
import { itineraryDetailsTexts } from '../itineraryDetailsTexts';

/** Says on top of a leg's card why it can't be bought, or what to know before buying it. */
export function BookabilityMessage({ legBookability }: { legBookability: SegmentBookingStatus }) {
  const { borderRadii, spacing } = useTheme();
  const { type, summary, description, messageType } = legBookability;
  const isBookable = type === SegmentBookingStatusType.BOOKABLE;
  // An empty string counts as missing here, which is why this is || and not ??. A bookable leg
  // gets no fallback.
  const title = summary || (isBookable ? undefined : itineraryDetailsTexts('purchase_not_available_short'));
  const body = description || (isBookable ? undefined : itineraryDetailsTexts('purchase_not_available_long'));
  // A bookable leg thus needs both a summary and a description to show anything; with only 'Ny
  // stol' as its summary, it shows no box.
  if (!title || !body) return null;
  return (
    <ExpandableMessageBox
      type={messageType}
      title={title}
      markdown={body}
      style={{
        marginHorizontal: -spacing[3],
        marginTop: -spacing[3],
        marginBottom: spacing[2],
        borderTopLeftRadius: 0,
        borderTopRightRadius: borderRadii.xs,
      }}
    />
  );
}
