import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import type { PublicTransportLeg } from '../../../core/travel/Leg';
import { isBusLeg, isTrainLeg } from '../../../core/travel/legPredicates';
import { Submode } from '../../../core/travel/Submode';
import { Text } from '../../../design-system/Text';
import { getModalityText } from '../../travel-planner/formatting/modalityText';

const text = createTextWithBundle({
  track: { no: 'Spor', sv: 'Spår', en: 'Track' },
  platform: { no: 'Plattform', sv: 'Plattform', en: 'Platform' },
  with: { no: 'med', sv: 'med', en: 'with' },
  bus_for_train: { no: 'Buss for tog', sv: 'Buss för tåg', en: 'Replacement bus' },
});

const lowerFirstLetter = (word: string) => word.charAt(0).toLowerCase() + word.slice(1);

function getPlatformText(leg: PublicTransportLeg): string {
  const { platform, description } = leg.from;
  if (!platform) return description ? `${capitalizeFirstLetter(description)} · ` : '';
  const place = description ? `, ${lowerFirstLetter(description)}` : '';
  return `${text(isTrainLeg(leg) ? 'track' : 'platform')} ${platform}${place} · `;
}

/** Such as "Spor 4, vest · Tog med Tavo"; at the end of a train ride only the track. */
export function getDepartureOrArrivalText(leg: PublicTransportLeg, isArrival: boolean): string {
  if (isArrival) return isTrainLeg(leg) && leg.to.platform ? `${text('track')} ${leg.to.platform}` : '';
  const isReplacement = leg.submode === Submode.RAIL_REPLACEMENT_BUS;
  const mode = isReplacement ? text('bus_for_train') : getModalityText(leg.mode);
  const hasOtherOperator = (isBusLeg(leg) || isReplacement) && leg.operator.name !== leg.branding.name;
  const operator = hasOtherOperator ? ` (${leg.operator.name})` : '';
  return `${getPlatformText(leg)}${mode} ${text('with')} ${leg.branding.name}${operator}`;
}

export function TransportAndPlatformInfo({ leg, isArrival = false }: { leg: PublicTransportLeg; isArrival?: boolean }) {
  const information = getDepartureOrArrivalText(leg, isArrival);
  if (!information) return null;
  return (
    <Text variant="sm" color="dimGrey" marginTop={0.5} marginLeft={9}>
      {information}
    </Text>
  );
}
