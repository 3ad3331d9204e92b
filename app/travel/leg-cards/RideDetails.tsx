import type { ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { useHasLargeText } from '../../design-system/base/useTextGrowth';
import { useTheme } from '../../design-system/OrbelProvider';
import { isFullyCancelledLeg, isTrainLeg } from '../legs/legPredicates';
import { Fillrate } from './fill-rate/Fillrate';
import { IntermediateStopsList } from './IntermediateStopsList';
import { LivePosition, type LivePositionProps } from './live/LivePosition';
import { SituationMessages } from './live/SituationMessages';
import { OnBoardServices } from './OnBoardServices';
import { useTimeIndent } from './useTimeIndent';

interface RideDetailsProps extends LivePositionProps {
  boxesMaxWidth: number;
  setCardWidth: (width: number) => void;
  /** Shown above the list of intermediate stops. */
  children?: ReactNode;
}

/** Everything between departure and arrival on a ride's card. */
export function RideDetails({ boxesMaxWidth, setCardWidth, children, ...live }: RideDetailsProps) {
  const { spacing } = useTheme();
  const { leg, isOver = false } = live;
  const timeIndent = useTimeIndent();
  const { line, onBoardServices, situationMessages } = leg;
  return (
    <>
      <LivePosition {...live} />
      <SituationMessages messages={situationMessages} line={line} />
      <Box flexGrow={1} onLayout={({ nativeEvent }) => setCardWidth(nativeEvent.layout.width)}>
        {isTrainLeg(leg) && !isFullyCancelledLeg(leg) && !isOver ? <Fillrate leg={leg} /> : null}
        <OnBoardServices services={onBoardServices} maxWidth={boxesMaxWidth} />
      </Box>
      <Box flexGrow={1}>
        {/* Large text also needs the space below the times. */}
        <Box style={useHasLargeText() && { marginLeft: -timeIndent }}>{children}</Box>
        <IntermediateStopsList
          leg={leg}
          maxWidth={boxesMaxWidth}
          style={{ marginRight: spacing[2], alignSelf: 'flex-start' }}
        />
      </Box>
    </>
  );
}
