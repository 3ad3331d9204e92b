import { useDeferredValue, useMemo, useState } from 'react';
import type { SearchDirection } from './AddFavoriteSearchStationInputField';
import { filterStationsByQuery } from './filterStationsByQuery';
import type { SearchStation } from './SearchStation';
import { sortStationsByQuery } from './sortStationsByQuery';

interface StationField {
  query: string;
  station?: SearchStation;
}

const EMPTY: StationField = { query: '' };

/** Two stations that are found by typing, and what the field in use finds. */
export function useStationPair(stations: SearchStation[] | undefined) {
  const [fields, setFields] = useState({ from: EMPTY, to: EMPTY });
  const [direction, setDirection] = useState<SearchDirection>();
  const wanted = direction ? fields[direction].query : '';
  // The typed character shows before the stations that it finds.
  const query = useDeferredValue(wanted);
  const active = useMemo(() => stations?.filter((station) => station.active), [stations]);
  const results = useMemo(
    () => (active && query !== '' ? sortStationsByQuery(filterStationsByQuery(active, query), query) : undefined),
    [active, query],
  );
  return {
    fields,
    /** None while nothing is searched for; empty when nothing was found. */
    results: wanted === '' ? undefined : results,
    /** The stations are still to come that the traveller searches in. */
    isWaiting: wanted !== '' && !stations,
    search: (text: string, inDirection: SearchDirection) => {
      setFields((current) => ({ ...current, [inDirection]: { query: text } }));
      setDirection(inDirection);
    },
    /** Fills the field in use. Tells which field the traveller needs next. */
    choose: (station: SearchStation): SearchDirection | undefined => {
      if (!direction) return undefined;
      const next = direction === 'from' ? 'to' : 'from';
      setFields((current) => ({ ...current, [direction]: { query: '', station } }));
      setDirection(undefined);
      return fields[next].station ? undefined : next;
    },
    switchDirection: () => {
      setFields(({ from, to }) => ({ from: to, to: from }));
      setDirection(undefined);
    },
    openResults: setDirection,
    closeResults: () => setDirection(undefined),
  };
}
