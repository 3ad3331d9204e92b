/*
 * Checks that a component in a hidden `Activity` catches up on a change it missed.
 */
import { act, render, screen } from '@testing-library/react-native';
import { atom, useAtomValue } from 'jotai';
import { Activity } from 'react';
import { Text } from 'react-native';
import { appStore } from './appStore';

const travellerAtom = atom<string | null>('Kari');
const Traveller = () => <Text>{useAtomValue(travellerAtom, { store: appStore }) ?? 'Nobody'}</Text>;
const draw = (mode: 'visible' | 'hidden') => (
  <Activity mode={mode}>
    <Traveller />
  </Activity>
);

test('a screen shows the current state when it is no longer hidden', async () => {
  const { rerender } = await render(draw('visible'));
  await act(async () => appStore.set(travellerAtom, null));
  await rerender(draw('hidden'));
  // While hidden, the component isn't subscribed and still has 'Nobody' on screen. The new value
  // equals that of the first subscription, so a comparison with that one alone would find no
  // change.
  appStore.set(travellerAtom, 'Kari');
  await rerender(draw('visible'));
  screen.getByText('Kari');
});
