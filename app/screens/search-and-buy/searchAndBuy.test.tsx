import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { Navigation } from '../../core/navigation/useNavigation';
import { AppRegion } from '../../core/texts/AppRegion';
import { appRegionAtom } from '../../core/texts/appRegionState';
import { setLanguage } from '../../core/texts/currentLanguage';
import { recordedAnalytics } from '../../platform/analytics';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { toPlace } from '../../testing/plannerService';
import { renderWithApp } from '../../testing/renderWithApp';
import { settle } from '../../testing/settle';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import { theNorthpole } from '../places/place-search/northPole';
import { EntrancePressableCard } from './entrances/EntrancePressableCard';
import { TimeColorIcon } from './entrances/TimeColorIcon';
import { NorwegianRegionPrompt } from './header/NorwegianRegionPrompt';
import { useToAndFromSelected } from './norway/SearchAndBuyScreen';
import { TravelPlannerFrontSearchField } from './TravelPlannerFrontSearchField';

beforeEach(() => setLanguage('no'));

const at = (latitude: number) =>
  ({ type: 'poi-place', name: `${latitude}`, position: { latitude, longitude: 10 } }) as unknown as SelectablePlace;

test.each([
  ['near', at(60), at(60.89), false],
  ['far', at(60), at(60.91), true],
  ['seasonal', at(60), theNorthpole, false],
])('opens the search settings only for a far journey: %s, %#', async (_, from, to, isOpen) => {
  const navigate = jest.fn();
  const navigation = { navigate, isFocused: () => true } as unknown as Navigation;
  await useToAndFromSelected(navigation)(from, to);
  expect(navigate.mock.lastCall[1].params).toMatchObject({
    predefinedSearchQuery: { from, to },
    shouldAutoOpenSearchSettings: isOpen,
  });
});

test('keeps the chosen places until the planner opens, and cancels the search if one changes', async () => {
  const searches: { open: () => void; signal: AbortSignal }[] = [];
  const search = (_from: SelectablePlace, _to: SelectablePlace, signal: AbortSignal) =>
    new Promise<void>((open) => searches.push({ open, signal }));
  fakeNetwork(() => jsonResponse({ suggestions: [{ ...toPlace('HAM'), shortDescription: 'Stasjon på Hedmarken' }] }));
  const { getByLabelText, findByText, queryByText } = await renderWithApp(
    <TravelPlannerFrontSearchField onToAndFromSelected={search} />,
  );
  const choose = async (field: string) => {
    await fireEvent(getByLabelText(field), 'focus');
    await fireEvent.changeText(getByLabelText(field), 'Hamar');
    await fireEvent.press(await findByText('Stasjon på Hedmarken'));
  };
  await choose('Reise fra');
  await choose('Reise til');
  const values = () => ['Reise fra', 'Reise til'].map((field) => getByLabelText(field).props.value);
  expect(values()).toEqual(['Hamar', 'Hamar']);
  expect(queryByText('Stasjon på Hedmarken')).toBeNull();

  await choose('Reise til');
  expect(searches.map(({ signal }) => signal.aborted)).toEqual([true, false]);
  await act(async () => searches[0]?.open());
  expect(values()).toEqual(['Hamar', 'Hamar']);
  await act(async () => searches[1]?.open());
  expect(values()).toEqual(['', '']);
});

test('keeps the typed text when the phone is rotated', async () => {
  const network = fakeNetwork(() => jsonResponse({ suggestions: [] }));
  const draw = (position: string) => <TravelPlannerFrontSearchField key={position} onToAndFromSelected={() => {}} />;
  const { getByLabelText, rerender } = await renderWithApp(draw('upright'));
  await fireEvent(getByLabelText('Reise til'), 'focus');
  await fireEvent.changeText(getByLabelText('Reise til'), 'Berg');
  await rerender(draw('on its side'));
  expect(getByLabelText('Reise til').props.value).toBe('Berg');
  await waitFor(() => expect(network.requests).toHaveLength(1));
  await act(() => network.settle());
});

test('offers Norway’s region to Norwegian readers in Sweden until they decline', async () => {
  const open = () => {
    const store = createStore();
    store.set(appRegionAtom, AppRegion.Sweden);
    return renderWithApp(
      <Provider store={store}>
        <NorwegianRegionPrompt />
      </Provider>,
    );
  };
  const first = await open();
  await first.findByRole('button', { name: 'Bytt til Norge' });
  await fireEvent.press(first.getByRole('button', { name: 'Nei takk' }));
  await first.unmount();

  const second = await open();
  await act(settle);
  expect(second.queryByRole('button')).toBeNull();
});

test('logs presses on an entrance unless the entrance is disabled', async () => {
  recordedAnalytics.length = 0;
  const onPress = jest.fn();
  const card = (isDisabled: boolean) => (
    <EntrancePressableCard
      icon={<TimeColorIcon />}
      subtitle=""
      trackingLabel="zone"
      isDisabled={isDisabled}
      onPress={onPress}
    >
      Lokalbillett
    </EntrancePressableCard>
  );
  const { getByRole, rerender } = await renderWithApp(card(true));
  await fireEvent.press(getByRole('button'));
  expect(onPress).not.toHaveBeenCalled();
  await rerender(card(false));
  await fireEvent.press(getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(recordedAnalytics).toEqual([
    { call: 'logEvent', name: 'SEARCH_AND_BUY_SCREEN_BUTTON', value: { label: 'zone' } },
  ]);
});
