import { WebInfoBox } from '../../../components/messages/WebInfoBox';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { addMediumBoldToMarkedText } from '../../../design-system/addMediumBoldToMarkedText';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { buildSettings } from '../../../platform/buildSettings';
import { ticketTexts as text } from '../../../travel/trips/ticketTexts';
import { compensationTexts } from './compensationTexts';

/** Compensation for a buyer whose ticket somebody else has accepted. */
export function CompensationScreen({ trip }: { trip: { orderId: string } }) {
  const region = useIsAppRegionSweden() ? 'se' : 'no';
  return (
    <>
      <Heading variant="lg" fontWeight="bold" isScreenTitle>
        {text('ticket_single')}
      </Heading>
      <Text variant="md" marginTop={2}>
        {addMediumBoldToMarkedText(compensationTexts(`compensation_and_discount_info_text_${region}`))}
      </Text>
      <WebInfoBox
        url={`${buildSettings.TAVO_NO_URL}${compensationTexts('compensation_and_discount_scheme_url')}${trip.orderId}`}
        urlText={compensationTexts(`compensation_and_discount_scheme_url_text_${region}`)}
      />
    </>
  );
}
