/*
 * Translates the id of a place category into a mode of transport. Several spellings lead to the
 * same mode, and the lookup is exact, case included: "BUS" gives the bus mode, but "bus" gives
 * null.
 */
import { LegMode } from '../../../travel/legs/LegMode';

const MODES = new Map<string, LegMode>([
  ['railway-station', LegMode.TRAIN],
  ['TRAIN', LegMode.TRAIN],
  ['RAIL', LegMode.TRAIN],
  ['bus-station', LegMode.BUS],
  ['bus-stop', LegMode.BUS],
  ['BUS', LegMode.BUS],
  ['metro-station', LegMode.METRO],
  ['WATER', LegMode.WATER],
  ['harbour-port', LegMode.WATER],
  ['ferry-stop', LegMode.WATER],
  ['TRAM', LegMode.TRAM],
  ['tram-station', LegMode.TRAM],
]);

/** Null if the category doesn't determine the mode. */
export const mapCategoryToPublicTransportMode = ({ id }: { id: string }): LegMode | null => MODES.get(id) ?? null;
