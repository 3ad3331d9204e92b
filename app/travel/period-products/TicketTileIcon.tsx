import { Box, type BoxProps } from '../../design-system/Box';
import { TicketPeriodOutline30Icon, TicketZoneOutline30Icon } from '../../design-system/icons';
import type { ColorName } from '../../design-system/theme';

interface TicketTileIconProps extends Omit<BoxProps, 'children'> {
  size?: number;
  fillColor?: ColorName;
}

const Tile = ({ size, fillColor, ...props }: TicketTileIconProps & BoxProps) => (
  <Box
    width={size}
    height={size}
    borderRadius="xl"
    backgroundColor={fillColor}
    alignItems="center"
    justifyContent="center"
    {...props}
  />
);

/** The icon of period tickets. */
export const TicketTimeColorIcon = ({ size = 45, fillColor = 'mint', ...props }: TicketTileIconProps) => (
  <Tile size={size} fillColor={fillColor} {...props}>
    <TicketPeriodOutline30Icon color="pine" />
  </Tile>
);

/** The icon of zone tickets. */
export const TicketZoneColorIcon = ({ size = 42, fillColor = 'lightBlue', ...props }: TicketTileIconProps) => (
  <Tile size={size} fillColor={fillColor} {...props}>
    <TicketZoneOutline30Icon color="ocean" />
  </Tile>
);
