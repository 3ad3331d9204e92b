import type { StyleProp, TextStyle } from 'react-native';
import { capitalizeFirstLetter } from '../../core/texts/textCase';
import { Text } from '../../design-system/Text';
import { getDisplayTextForDeparturePlatform } from '../legs/getDisplayTextForDeparturePlatform';
import type { PublicTransportLeg } from '../legs/Leg';
import { isBusLeg, isTrainLeg } from '../legs/legPredicates';
import { getModalityTextOrSubmodeText } from '../legs/modalityTexts';
import { Submode } from '../legs/Submode';
import { legCardTexts } from './legCardTexts';

const lowerFirstLetter = (word: string) => word.charAt(0).toLowerCase() + word.slice(1);

const getDescriptionText = (description: string | undefined): string =>
  description ? `, ${lowerFirstLetter(description)}` : '';

/** Where to stand on the platform, such as "Spor 4, vest". */
function getDisplayTextForDeparturePlatformAndDescription(leg: PublicTransportLeg): string {
  const { platform, description } = leg.from;
  if (!platform) return capitalizeFirstLetter(description ?? '');
  return getDisplayTextForDeparturePlatform(leg.mode, platform) + getDescriptionText(description);
}

const isReplacementBus = ({ submode }: PublicTransportLeg) => submode === Submode.RAIL_REPLACEMENT_BUS;

const getDisplayTextofLegModeorSubmode = (leg: PublicTransportLeg): string =>
  getModalityTextOrSubmodeText(leg.mode, leg.submode);

const getDisplayTextForBranding = ({ branding }: PublicTransportLeg): string =>
  ` ${legCardTexts('with')} ${branding.name}`;

/** Buses often run for another company, and carry its name. */
const getDisplayTextForOperator = (leg: PublicTransportLeg): string =>
  (isBusLeg(leg) || isReplacementBus(leg)) && leg.operator.name !== leg.branding.name ? ` (${leg.operator.name})` : '';

/** The vehicle as travellers know it, such as "Tog med Tavo". */
const getTransportText = (leg: PublicTransportLeg): string =>
  getDisplayTextofLegModeorSubmode(leg) + getDisplayTextForBranding(leg) + getDisplayTextForOperator(leg);

/** On arrival the platform is only worth telling for trains. */
const getDisplayTextForArrivalPlatform = (leg: PublicTransportLeg): string =>
  isTrainLeg(leg) && leg.to.platform ? getDisplayTextForDeparturePlatform(leg.mode, leg.to.platform) : '';

interface TransportAndPlatformInfoProps {
  leg: PublicTransportLeg;
  isArrival?: boolean;
  style?: StyleProp<TextStyle>;
}

/**
 * For example "Spor 4, vest · Tog med Tavo". The platform is emphasised, as it matters most on the way to the train.
 */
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
