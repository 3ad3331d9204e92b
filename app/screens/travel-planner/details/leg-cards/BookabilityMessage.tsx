import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { ExpandableMessageBox } from '../../../../travel/leg-cards/ExpandableMessageBox';
import { type SegmentBookingStatus, SegmentBookingStatusType } from '../../../../travel/offers/SegmentBookingStatus';

const text = createTextWithBundle({
  purchase_not_available_short: {
    no: 'Kjøp er ikke tilgjengelig for øyeblikket.',
    sv: 'Köp är inte tillgängligt för tillfället.',
    en: 'Purchasing currently unavailable.',
  },
  purchase_not_available_long: {
    no: 'Vi får dessverre ikke solgt billett til denne avgangen akkurat nå på grunn av en teknisk feil. Prøv igjen senere.',
    sv: 'Vi kan tyvärr inte sälja en biljett för denna avgång just nu på grund av ett tekniskt fel. Försök igen senare.',
    en: 'We are unfortunately unable to sell tickets for this departure right now due to a technical issue. Please try again later.',
  },
});

/** Says on top of a ride's card why it can't be bought, or what to know about buying it. */
export function BookabilityMessage({ legBookability }: { legBookability: SegmentBookingStatus }) {
  const { borderRadii, spacing } = useTheme();
  const { type, summary, description, messageType } = legBookability;
  const isBookable = type === SegmentBookingStatusType.BOOKABLE;
  const title = summary || (isBookable ? undefined : text('purchase_not_available_short'));
  const body = description || (isBookable ? undefined : text('purchase_not_available_long'));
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
