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

/** Two stations that are found by typing, and what the field in use finds. */
export function useStationPair(stations: SearchStation[] | undefined) {
  const [fields, setFields] = useState({ from: EMPTY, to: EMPTY });
  const [direction, setDirection] = useState<SearchDirection>();
  const inputs = { from: useRef<TextInputInstance>(null), to: useRef<TextInputInstance>(null) };
  const filled = direction ?? (fields.from.station ? 'to' : 'from');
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
    inputs,
    /** None while nothing is searched for; empty when nothing was found. */
    results: wanted === '' ? undefined : results,
    /** The stations are still to come that the traveller searches in. */
    isWaiting: wanted !== '' && !stations,
    search: (text: string, inDirection: SearchDirection) => {
      setFields((current) => ({ ...current, [inDirection]: { query: text } }));
      setDirection(inDirection);
    },
    /** The field in use; without one, that which is still empty. */
    direction: filled,
    /** Fills it, and goes on to the other one when that is empty. */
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
    /** A field that kept the focus couldn't be pressed to see them again. */
    closeResults: () => {
      setDirection(undefined);
      Keyboard.dismiss();
    },
  };
}
