import { LegMode } from '../legs/LegMode';

/** What a search for stations is for. */
export type StationTransportMode = typeof LegMode.TRAIN | typeof LegMode.BUS;

export const stationTransportModes: readonly StationTransportMode[] = [LegMode.TRAIN, LegMode.BUS];
