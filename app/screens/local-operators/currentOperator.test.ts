/*
 * Tests how the current local operator is chosen and how a reloading source behaves. The hook
 * tests feed `useCurrentLocalOperator` ready-made loadables, so no position or network is
 * involved, and then change the position with `rerender`. The last test drives
 * `createReloadingLoadable` directly through a Jotai store, with a load function that the test
 * swaps between steps.
 */
import { act, renderHook } from '@testing-library/react-native';
import { atom, createStore } from 'jotai';
import type { Loadable } from '../../core/state/useLoadable';
import { settle } from '../../testing/settle';
import type { OperatorFilter } from '../../travel/operators/operatorFilter';
import { createReloadingLoadable } from './createReloadingLoadable';
import { useCurrentLocalOperator } from './useCurrentLocalOperator';

const [vovav, skyss] = [{ id: 'VOVAV' }, { id: 'SKYSS' }];
const has = <Value>(contents: Value): Loadable<Value> => ({ state: 'hasValue', contents });
const loading = { state: 'loading' } as const;
const failed = { state: 'hasError', contents: new Error() } as const;

type Operator = typeof vovav;
type AtPosition = Loadable<OperatorFilter | undefined>;

/**
 * Renders the hook with `skyss` as the stored operator. Only the position and `isHeld` are props,
 * so only these can change in a `rerender`; a `rerender` without `isHeld` sets it back to false.
 */
const show = (atPosition: AtPosition, operators: Loadable<Operator[]> = has([vovav, skyss]), preset?: Operator) =>
  renderHook(
    ({ isHeld = false, ...props }: { atPosition: AtPosition; isHeld?: boolean }) =>
      useCurrentLocalOperator(operators, props.atPosition, has<Operator | undefined>(skyss), () => {}, {
        presetOperator: preset,
        isHeld,
      }),
    { initialProps: { atPosition } },
  );

// Where the operators are undefined, `show` falls back to its list of both. Because `skyss` is
// stored in each case, the train case proves that a position without a match in the list gives no
// operator instead of the stored one.
test.each([
  ['the one at the position', has<OperatorFilter>('VOVAV'), undefined, { state: 'hasValue', content: vovav }],
  [
    'also by its other name',
    has<OperatorFilter>('SKYSS_ZONE_TICKETS'),
    undefined,
    { state: 'hasValue', content: skyss },
  ],
  ['none where only trains run', has<OperatorFilter>('GENERIC_TRAIN_NORWAY'), undefined, { state: 'hasNoValue' }],
  ['the last one without a position', has(undefined), undefined, { state: 'hasValue', content: skyss }],
  ['a question only once the position has answered', loading, undefined, { state: 'loading' }],
  ['a question when the operators can’t be loaded', has<OperatorFilter>('VOVAV'), failed, { state: 'hasNoValue' }],
] as const)('chooses the local operator: %s', async (_name, atPosition, operators, expected) => {
  const { result } = await show(atPosition, operators);
  expect(result.current.currentOperatorLoadable).toEqual(expected);
});

test('the operator follows the position until one is chosen, but not during a payment', async () => {
  const { result, rerender } = await show(has<OperatorFilter>('VOVAV'));
  // The position now points to `skyss`, but the hook still returns `latest`, which was last
  // updated to `vovav` before the hold began.
  await rerender({ atPosition: has<OperatorFilter>('SKYSS_ZONE_TICKETS'), isHeld: true });
  expect(result.current.currentOperatorLoadable).toMatchObject({ content: vovav });
  await rerender({ atPosition: has<OperatorFilter>('SKYSS_ZONE_TICKETS') });
  expect(result.current.currentOperatorLoadable).toMatchObject({ content: skyss });
  // Keeps `skyss`, the operator shown at this moment, so the move back to `vovav` below has no
  // effect.
  await act(async () => result.current.keepCurrentOperator());
  await rerender({ atPosition: has<OperatorFilter>('VOVAV') });
  expect(result.current.currentOperatorLoadable).toMatchObject({ content: skyss });
});

test('uses a given operator without waiting for the position', async () => {
  const { result } = await show(loading, undefined, vovav);
  expect(result.current.currentOperatorLoadable).toMatchObject({ content: vovav });
});

test('keeps the old value while loading again and after a failure', async () => {
  const trigger = atom(0);
  let answer = async () => 'Oslo';
  // The arrow function reads `answer` at each load. Passing `answer` itself would fix the first
  // function for the whole test.
  const place = createReloadingLoadable(trigger, () => answer());
  const store = createStore();
  // The subscription keeps the atom mounted, so that a change of `trigger` starts a new load.
  store.sub(place, () => {});
  expect(store.get(place)).toEqual(loading);
  await settle();
  answer = () => Promise.reject(new Error('tunnel'));
  store.set(trigger, 1);
  expect(store.get(place)).toEqual(has('Oslo'));
  await settle();
  expect(store.get(place)).toEqual(has('Oslo'));
  answer = async () => 'Bergen';
  store.set(trigger, 2);
  await settle();
  expect(store.get(place)).toEqual(has('Bergen'));
});
