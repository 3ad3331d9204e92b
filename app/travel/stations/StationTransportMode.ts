import { LegMode } from '../legs/LegMode';

/** The modes for which stations can be searched. */
export type StationTransportMode = typeof LegMode.TRAIN | typeof LegMode.BUS;

export const stationTransportModes: readonly StationTransportMode[] = [LegMode.TRAIN, LegMode.BUS];
