import type { ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';
import type { PublicTransportLeg } from '../legs/Leg';
import { getCancellationStatus } from '../legs/legPredicates';
import { CancellationMessage } from './CancellationMessage';
import { IntermediateStopsList } from './IntermediateStopsList';
import { SituationMessages } from './live/SituationMessages';
import { VehiclePositionMessage } from './live/VehiclePositionMessage';
import { OnBoardServices } from './OnBoardServices';

interface TravelDetailsProps {
  leg: PublicTransportLeg;
  boxesMaxWidth: number;
  setCardWidth: (width: number) => void;
  /** Above the stops on the way. */
  children?: ReactNode;
}

/** What is known of the ride between its two ends. */
export function TravelDetails({ leg, boxesMaxWidth, setCardWidth, children }: TravelDetailsProps) {
  const { spacing } = useTheme();
  const { line, onBoardServices, situationMessages, vehiclePositionStatusMessage } = leg;
  return (
    <>
      {vehiclePositionStatusMessage ? (
        <VehiclePositionMessage status={vehiclePositionStatusMessage} style={{ marginTop: spacing[2] }} />
      ) : (
        <CancellationMessage status={getCancellationStatus(leg)} />
      )}
      <SituationMessages messages={situationMessages} line={line} />
      <Box flexGrow={1} onLayout={({ nativeEvent }) => setCardWidth(nativeEvent.layout.width)}>
        <OnBoardServices services={onBoardServices} maxWidth={boxesMaxWidth} />
      </Box>
      <Box flexGrow={1}>
        {children}
        <IntermediateStopsList
          leg={leg}
          maxWidth={boxesMaxWidth}
          style={{ marginRight: spacing[2], alignSelf: 'flex-start' }}
        />
      </Box>
    </>
  );
}
