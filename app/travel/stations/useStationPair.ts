import { useDeferredValue, useMemo, useRef, useState } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';
import type { SearchDirection } from './AddFavoriteSearchStationInputField';
import { filterStationsByQuery } from './filterStationsByQuery';
import type { ChosenStation, SearchStation } from './SearchStation';
import { sortStationsByQuery } from './sortStationsByQuery';

interface StationField {
  query: string;
  station?: ChosenStation;
}

const EMPTY: StationField = { query: '' };

/** State of two station fields and the search results for the focused one. */
export function useStationPair(stations: SearchStation[] | undefined) {
  const [fields, setFields] = useState({ from: EMPTY, to: EMPTY });
  const [direction, setDirection] = useState<SearchDirection>();
  const inputs = { from: useRef<TextInputInstance>(null), to: useRef<TextInputInstance>(null) };
  const filled = direction ?? (fields.from.station ? 'to' : 'from');
  const wanted = direction ? fields[direction].query : '';
  // Deferred so that typing doesn't wait for the search.
  const query = useDeferredValue(wanted);
  const active = useMemo(() => stations?.filter((station) => station.active), [stations]);
  const results = useMemo(
    () => (active && query !== '' ? sortStationsByQuery(filterStationsByQuery(active, query), query) : undefined),
    [active, query],
  );
  return {
    fields,
    inputs,
    /** Undefined while there is no query; empty when nothing was found. */
    results: wanted === '' ? undefined : results,
    /** Whether the traveller has typed something before the stations are loaded. */
    isWaiting: wanted !== '' && !stations,
    search: (text: string, inDirection: SearchDirection) => {
      setFields((current) => ({ ...current, [inDirection]: { query: text } }));
      setDirection(inDirection);
    },
    /** The focused field or, if there is none, the one that is filled next. */
    direction: filled,
    /** Fills the field and moves on to the other one if that is still empty. */
    choose: (station: ChosenStation) => {
      const next = filled === 'from' ? 'to' : 'from';
      setFields((current) => ({ ...current, [filled]: { query: '', station } }));
      setDirection(undefined);
      if (fields[next].station) Keyboard.dismiss();
      else inputs[next].current?.focus();
    },
    switchDirection: () => {
      setFields(({ from, to }) => ({ from: to, to: from }));
      setDirection(undefined);
    },
    openResults: setDirection,
    /** Removes the focus too, or pressing the field again wouldn't reopen the results. */
    closeResults: () => {
      setDirection(undefined);
      Keyboard.dismiss();
    },
  };
}
