/*
 * Tests the top bar inside a stack, because its title and close button depend on shared atoms and
 * closing depends on the screens beneath it. The Search screen here fills those atoms from its
 * route parameters and prints the names of the selections, which lets a test see that they have
 * been cleared.
 */
import { act, fireEvent } from '@testing-library/react-native';
import { useAtom, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderInStack } from '../../../testing/renderInStack';
import { type JourneyState, JourneyType } from '../../../travel/search/journeyState';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { journeyStateAtom } from '../../../travel/search/searchAtoms';
import { ItineraryNavigationTopBar } from './ItineraryNavigationTopBar';

beforeEach(() => {
  jest.useFakeTimers();
  setLanguage('no');
});

interface Choices {
  type: JourneyType;
  selections: object;
}

function Search() {
  const { type, selections = {} } = useRouteParams<Choices>();
  const setJourneyState = useSetAtom(journeyStateAtom);
  const [current, setSelections] = useAtom(roundTripItinerarySelectionsAtom);
  // Runs on mounting and when the parameters change, not on each return to the screen. Otherwise
  // it would put back the selections that closing has just removed.
  useEffect(() => {
    const now = { type: 'departNow' } as const;
    setJourneyState({ type, departureSearchTime: now, returnSearchTime: now } as JourneyState);
    setSelections(selections);
  }, [type, selections, setJourneyState, setSelections]);
  // A chosen outbound journey gives "Valgt: selectedOutbound", and no choice leaves nothing after
  // the colon.
  return <Text>{`Valgt: ${Object.keys(current)}`}</Text>;
}

const Nothing = () => null;

async function open(choices: Choices) {
  const screens = { Search, ReturnSearch: Nothing, Details: ItineraryNavigationTopBar };
  const view = await renderInStack(screens, choices);
  // Puts a screen between Search and Details, so a close button that went just one step back would
  // fail the last test.
  await act(async () => view.navigation.navigate('ReturnSearch'));
  await act(async () => view.navigation.navigate('Details'));
  return view;
}

test.each([
  [JourneyType.SingleTrip, {}, 'Reisedetaljer', true],
  [JourneyType.RoundTrip, {}, 'Velg utreise', false],
  [JourneyType.RoundTrip, { selectedOutbound: {} }, 'Velg retur', true],
])('shows title and close button for a %s with %j chosen', async (type, selections, title, hasClose) => {
  const { getByText, queryByRole } = await open({ type, selections });
  getByText(title);
  // The query returns null for a missing button instead of throwing, so absence can be tested too.
  // The title needs no such check, since getByText throws by itself.
  expect(queryByRole('button', { name: 'Lukk' }) !== null).toBe(hasClose);
});

test('closing the choice of the return journey restarts the round trip', async () => {
  const { getByRole, getByText, getRouteName } = await open({
    type: JourneyType.RoundTrip,
    selections: { selectedOutbound: {} },
  });
  await fireEvent.press(getByRole('button', { name: 'Lukk' }));
  expect(getRouteName()).toBe('Search');
  getByText('Valgt: ');
});
