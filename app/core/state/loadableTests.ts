/*
 * Type guards that narrow a `Loadable` by its `state`, so that `contents` can be used with its
 * proper type afterwards.
 */
import type { Loadable } from './useLoadable';

export const hasError = <Value>(loadable: Loadable<Value>): loadable is { state: 'hasError'; contents: unknown } =>
  loadable.state === 'hasError';
export const hasValue = <Value>(loadable: Loadable<Value>): loadable is { state: 'hasValue'; contents: Value } =>
  loadable.state === 'hasValue';
export const isLoading = <Value>(loadable: Loadable<Value>): loadable is { state: 'loading' } =>
  loadable.state === 'loading';
