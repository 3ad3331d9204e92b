import type { ReactElement } from 'react';
import { Box } from '../../../design-system/Box';
import {
  BusOutline18Icon,
  FerryOutline18Icon,
  SubwayOutline18Icon,
  TrainOutline18Icon,
  TramOutline18Icon,
} from '../../../design-system/icons';

const icons: Record<string, typeof BusOutline18Icon> = {
  BUS: BusOutline18Icon,
  TRAIN: TrainOutline18Icon,
  TRAM: TramOutline18Icon,
  FERRY: FerryOutline18Icon,
  METRO: SubwayOutline18Icon,
};

export function getIconByMode(mode: string): ReactElement | null {
  const Icon = Object.hasOwn(icons, mode) ? icons[mode] : undefined;
  return Icon ? <Icon key={mode} color="darkTeal" /> : null;
}

/** Icons for the modes of transport that a ticket covers. */
export const ModeIcons = ({ modes }: { modes: string[] }) => (
  <Box flexDirection="row" flexWrap="wrap" justifyContent="flex-end" gap={0.5} maxWidth={80}>
    {modes.map(getIconByMode)}
  </Box>
);
