import { useState } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { Expandable } from '../../../design-system/Expandable';
import { InformationFill18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { TrainLeg } from '../../legs/Leg';
import { FillrateInformationModal } from './FillrateInformationModal';
import { getTextFromFillrateGrade, getVehicleSetTextFromFillrateGrade } from './FillrateLevel';
import { compareByPositionDescending, type FillrateResult } from './FillrateResult';
import { FillrateTrain } from './FillrateTrain';
import { fillrateTexts as text } from './fillrateTexts';
import { useFillrate } from './useFillrate';

const analyticsEvents = createAnalyticsEvents('FILLRATE_OPENED');

/** How full the train usually is where the traveller boards; renders nothing while that isn't known. */
export function Fillrate({ leg }: { leg: TrainLeg }) {
  const fillrate = useFillrate(leg);
  const [isExpanded, setIsExpanded] = useState(false);
  const information = useDisclosure();
  if (!fillrate) return null;

  const title = getTextFromFillrateGrade(fillrate.fillrate);
  const summary = getSummary(fillrate, leg.from.displayName);
  const toggle = (willExpand: boolean) => {
    if (willExpand) analyticsEvents.FILLRATE_OPENED();
    setIsExpanded(willExpand);
  };
  return (
    <Box marginTop={2}>
      <Expandable
        variant="outline"
        size="sm"
        title={<Text variant="sm">{title}</Text>}
        accessibilityLabel={[title, (isExpanded || !title) && summary].filter(Boolean).join('. ')}
        isExpanded={isExpanded}
        onToggle={toggle}
      >
        <Box gap={1}>
          <FillrateTrain fillrate={fillrate} />
          <Text variant="xs">{text('train_direction')}</Text>
          <PressArea
            accessibilityRole="button"
            accessibilityLabel={text('how_is_this_measured')}
            onPress={information.onOpen}
            hitSlop={8}
            style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}
          >
            <InformationFill18Icon color="ocean" />
            <Text variant="xs" fontWeight="bold" flexShrink={1}>
              {text('how_is_this_measured')}
            </Text>
          </PressArea>
        </Box>
      </Expandable>
      <FillrateInformationModal isVisible={information.isOpen} onClose={information.onClose} />
    </Box>
  );
}

/** All train sets in one sentence, in the order in which they are drawn. */
function getSummary({ vehicleSets }: FillrateResult, stop: string): string {
  const sets = vehicleSets
    .toSorted(compareByPositionDescending)
    .map(({ fillrate, position }) =>
      [getVehicleSetTextFromFillrateGrade(fillrate), text('in_train_set_number'), position].join(' '),
    );
  return [text('from'), stop, text('there_is_usually'), sets.join()].join(' ');
}
