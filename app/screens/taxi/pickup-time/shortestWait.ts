/** Minutes. A taxi for later is ordered at least so long ahead. */
export const SHORTEST_WAIT = 60;
