import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { featureWords } from '../../../core/texts/featureWords';

type Route = (from: string, to: string, passenger: string) => string;

export const flexTicketCardTexts = createTextWithBundle({
  trips: { no: 'reiser', sv: 'resor', en: 'travels' },
  flex_ticket_button_accessibility_label: {
    no: ((from, to, passenger) =>
      `Gå til oversiktsside for flexbillett mellom ${from} og ${to} med passasjertype ${passenger}.`) as Route,
    sv: ((from, to, passenger) =>
      `Gå till översiktssidan för flexbiljetten mellan ${from} och ${to} med ${passenger} passagerartyp.`) as Route,
    en: ((from, to, passenger) =>
      `Go to the overview page for the flex ticket between ${from} and ${to} with passengertype ${passenger}.`) as Route,
  },
  overview: featureWords.my_overview,
  not_active: {
    no: 'Flexbilletten din er brukt opp og forsvinner fra Hjem-skjermen din 2 timer etter at siste reise er gjennomført.',
    sv: 'Din flexbiljett har förbrukats och försvinner från Hem-skärmen 2 timmar efter att den sista resan har genomförts.',
    en: 'Your flex ticket has been used and will disappear from your Home screen 2 hours after the last trip has been completed.',
  },
});
