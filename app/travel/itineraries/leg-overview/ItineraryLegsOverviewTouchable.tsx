import { Fragment } from 'react';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import type { Leg, PublicTransportLeg, WalkLeg } from '../../legs/Leg';
import { LegMode } from '../../legs/LegMode';
import { isPublicTransportLeg, isWalkLeg } from '../../legs/legPredicates';
import { getModalityText } from '../../legs/modalityTexts';
import { getTransportIconMode } from '../formatting/itineraryTimes';
import { Delimiter, Spacing } from './Delimiter';
import { InfoTagWrapper } from './InfoTagWrapper';

interface ItineraryLegsOverviewTouchableProps {
  itineraryId: string;
  legs: Leg[];
  /** Without it the chips can't be pressed. */
  onLegSelected?: ((leg: Leg) => void) | undefined;
}

const hasChip = (leg: Leg): leg is PublicTransportLeg | WalkLeg => isPublicTransportLeg(leg) || isWalkLeg(leg);

/** The vehicles and walks of a journey in a row. */
export function ItineraryLegsOverviewTouchable({ legs, onLegSelected }: ItineraryLegsOverviewTouchableProps) {
  const shown = legs.filter(hasChip);
  return (
    <Box flexDirection="row" alignItems="center">
      {shown.map((leg, index) => (
        <Fragment key={leg.id}>
          {onLegSelected ? <PressableChip leg={leg} onPress={() => onLegSelected(leg)} /> : <LegChip leg={leg} />}
          <Separator leg={leg} next={shown[index + 1]} />
        </Fragment>
      ))}
    </Box>
  );
}

const PressableChip = ({ leg, onPress }: { leg: PublicTransportLeg | WalkLeg; onPress: () => void }) => (
  <PressArea
    feedback="dim"
    hitSlop={6}
    accessibilityRole="button"
    accessibilityLabel={[getModalityText(leg.mode), isPublicTransportLeg(leg) ? leg.line.name : ''].join(' ').trim()}
    onPress={onPress}
  >
    <LegChip leg={leg} />
  </PressArea>
);

const LegChip = ({ leg }: { leg: PublicTransportLeg | WalkLeg }) =>
  isPublicTransportLeg(leg) ? (
    <InfoTagWrapper
      size="sm"
      mode={getTransportIconMode(leg)}
      title={leg.line.name}
      operator={leg.operator}
      color={leg.line.colour}
    />
  ) : (
    <InfoTagWrapper size="sm" mode={LegMode.WALK} />
  );

function Separator({ leg, next }: { leg: Leg; next: Leg | undefined }) {
  if (!next) return null;
  return isWalkLeg(next) && !isWalkLeg(leg) ? <Spacing marginLeft={6} /> : <Delimiter />;
}
