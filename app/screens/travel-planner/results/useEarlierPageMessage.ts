import { useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';
import { bottomSnackbarStateAtom } from '../../../components/messages/BottomSnackbar';
import { type DepartureSelection, isArriveBeforeSelection } from '../../../travel/search/departureSelection';
import { searchResultTexts } from './searchResultTexts';

/** Uses a snackbar to say that nothing was added above, so that the list doesn't move. */
export function useEarlierPageMessage(hasFailed: boolean, searchTime: DepartureSelection): void {
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const hadFailed = useRef(hasFailed);
  useEffect(() => {
    if (hasFailed && !hadFailed.current) {
      const text = isArriveBeforeSelection(searchTime) ? 'fetch_later_error' : 'fetch_earlier_error';
      setSnackbar({ text: searchResultTexts(text), variant: 'info' });
    }
    hadFailed.current = hasFailed;
  }, [hasFailed, searchTime, setSnackbar]);
}
