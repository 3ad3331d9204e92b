import type { StyleProp, TextStyle } from 'react-native';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { capitalizeFirstLetter } from '../../core/texts/textCase';
import { Text } from '../../design-system/Text';
import { getDisplayTextForDeparturePlatform } from '../legs/getDisplayTextForDeparturePlatform';
import type { PublicTransportLeg } from '../legs/Leg';
import { isBusLeg, isTrainLeg } from '../legs/legPredicates';
import { getModalityTextOrSubmodeText } from '../legs/modalityText';
import { Submode } from '../legs/Submode';

const text = createTextWithBundle({ with: { no: 'med', sv: 'med', en: 'with' } });

const lowerFirstLetter = (word: string) => word.charAt(0).toLowerCase() + word.slice(1);

/** Where to stand, such as "Spor 4, vest". */
function getDisplayTextForDeparturePlatformAndDescription(leg: PublicTransportLeg): string {
  const { platform, description } = leg.from;
  if (!platform) return capitalizeFirstLetter(description ?? '');
  const place = description ? `, ${lowerFirstLetter(description)}` : '';
  return `${getDisplayTextForDeparturePlatform(leg.mode, platform)}${place}`;
}

/** What to look for, such as "Tog med Tavo". */
function getTransportText(leg: PublicTransportLeg): string {
  const isReplacement = leg.submode === Submode.RAIL_REPLACEMENT_BUS;
  const mode = getModalityTextOrSubmodeText(leg.mode, leg.submode);
  const hasOtherOperator = (isBusLeg(leg) || isReplacement) && leg.operator.name !== leg.branding.name;
  const operator = hasOtherOperator ? ` (${leg.operator.name})` : '';
  return `${mode} ${text('with')} ${leg.branding.name}${operator}`;
}

/** At the end of a train ride only the track counts. */
const getDisplayTextForArrivalPlatform = (leg: PublicTransportLeg): string =>
  isTrainLeg(leg) && leg.to.platform ? getDisplayTextForDeparturePlatform(leg.mode, leg.to.platform) : '';

interface TransportAndPlatformInfoProps {
  leg: PublicTransportLeg;
  isArrival?: boolean;
  style?: StyleProp<TextStyle>;
}

/** Such as "Spor 4, vest · Tog med Tavo". The place stands out: on the way to the train it is all that counts. */
export function TransportAndPlatformInfo({ leg, isArrival = false, style }: TransportAndPlatformInfoProps) {
  const platform = isArrival
    ? getDisplayTextForArrivalPlatform(leg)
    : getDisplayTextForDeparturePlatformAndDescription(leg);
  const transport = isArrival ? '' : getTransportText(leg);
  if (!platform && !transport) return null;
  return (
    <Text variant="sm" color="dimGrey" marginTop={0.5} style={style}>
      {platform ? (
        <Text variant="sm" fontWeight="bold">
          {platform}
        </Text>
      ) : null}
      {platform && transport ? ' · ' : ''}
      {transport}
    </Text>
  );
}
