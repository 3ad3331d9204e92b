import {
  getBackgroundColorString,
  getMessageBoxTypeFromTravelPlanner,
  MessageBoxType,
} from '../../../../components/messages/MessageBoxType';
import { Badge } from '../../../../design-system/Badge';
import { Box } from '../../../../design-system/Box';
import { AltTransportFill18Icon } from '../../../../design-system/icons';
import type { ItineraryTag } from '../../../../travel/itineraries/plannerMessages';
import { ValueTagComponent } from '../../../../travel/itineraries/value-tags/ValueTagComponent';
import type { ValueTag } from '../../../../travel/offers/ValueTag';

interface CardBadgesProps {
  itineraryTag: ItineraryTag | undefined;
  valueTags: ValueTag[];
}

/** Lifts the badges from the card's content to the middle of its top border. */
const ON_THE_EDGE = -25;

/** The journey's badges, on the top border of its card. */
export function CardBadges({ itineraryTag, valueTags }: CardBadgesProps) {
  if (!itineraryTag && valueTags.length === 0) return null;
  return (
    <Box position="absolute" right={0} flexDirection="row" gap={0.5} zIndex="docked" style={{ top: ON_THE_EDGE }}>
      <ValueTagsComponent valueTags={valueTags} />
      {itineraryTag && <ListItemBadgeWrapper itineraryTag={itineraryTag} />}
    </Box>
  );
}

const ValueTagsComponent = ({ valueTags }: Pick<CardBadgesProps, 'valueTags'>) =>
  valueTags.map((tag) => <ValueTagComponent key={tag} tag={tag} />);

const OUTLINED: MessageBoxType[] = [
  MessageBoxType.IMPORTANT_MESSAGE,
  MessageBoxType.ERROR,
  MessageBoxType.CRITICAL,
  MessageBoxType.INFOv2,
];

function ListItemBadgeWrapper({ itineraryTag: { type: messageType, text } }: { itineraryTag: ItineraryTag }) {
  const type = getMessageBoxTypeFromTravelPlanner(messageType);
  if (type === MessageBoxType.ALTERNATIVE_TRANSPORT) {
    return (
      <Badge colorScheme="yellow" icon={<AltTransportFill18Icon />}>
        {text}
      </Badge>
    );
  }
  return (
    <Badge colorScheme={getBackgroundColorString(type)} variant={OUTLINED.includes(type) ? 'outline' : 'solid'}>
      {text}
    </Badge>
  );
}
