import { Box } from '../../../design-system/Box';
import { Checkbox } from '../../../design-system/Checkbox';
import { InfoTagWrapper } from '../../../travel/itineraries/leg-overview/InfoTagWrapper';
import { LegMode } from '../../../travel/legs/LegMode';
import type { AvailableLine } from '../subscription/availableLines';

export interface LineSelectorProps {
  availableLines: AvailableLine[];
  lineIds: string[];
  onLineIdsChanged: (lineIds: string[]) => void;
  accessibilityLabel: string;
}

const addHexIfOldApi = (color: string) => (color.startsWith('#') ? color : `#${color}`);

export function LineSelector({ availableLines, lineIds, onLineIdsChanged, accessibilityLabel }: LineSelectorProps) {
  const handleLinePressed = ({ id }: AvailableLine) => {
    if (id) onLineIdsChanged(lineIds.includes(id) ? lineIds.filter((other) => other !== id) : [...lineIds, id]);
  };
  return (
    <Box role="group" accessibilityLabel={accessibilityLabel} gap={3}>
      {availableLines.map((line, index) => (
        <Checkbox
          // biome-ignore lint/suspicious/noArrayIndexKey: some lines have no id, and none moves
          key={index}
          isChecked={line.id !== undefined && lineIds.includes(line.id)}
          isDisabled={!line.id}
          onChange={() => handleLinePressed(line)}
          accessibilityLabel={[line.name, line.finalDestination].filter(Boolean).join(', ')}
          isBoxLast
        >
          <InfoTagWrapper
            mode={LegMode.TRAIN}
            size="sm"
            color={addHexIfOldApi(line.colors.background)}
            title={line.name}
          >
            {line.finalDestination}
          </InfoTagWrapper>
        </Checkbox>
      ))}
    </Box>
  );
}
