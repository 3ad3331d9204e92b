import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { getColorByFillrateGrade, getVehicleSetTextFromFillrateGrade } from './FillrateLevel';
import { compareByPositionDescending, type FillrateResult } from './FillrateResult';
import { FillrateTrainIcon } from './FillrateTrainIcon';

/** The train as it stands at the platform, its front on the right. */
export const FillrateTrain = ({ fillrate: { vehicleSets } }: { fillrate: FillrateResult }) => (
  <Box flexDirection="row" flexWrap="wrap">
    {vehicleSets.toSorted(compareByPositionDescending).map(({ fillrate, position, carriages }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: positions needn't differ
      <Box key={`${position} ${index}`} marginLeft={index === 1 ? 1 : 0}>
        <Text variant="xs">{getVehicleSetTextFromFillrateGrade(fillrate)}</Text>
        <FillrateTrainIcon color={getColorByFillrateGrade(fillrate)} carriages={carriages} />
      </Box>
    ))}
  </Box>
);
