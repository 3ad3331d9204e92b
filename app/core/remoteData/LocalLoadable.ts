import { getMessageFromErrorIfPresent } from '../http/TavoError';
import type { Loadable } from '../state/useLoadable';
import { remoteDataTexts } from './remoteDataTexts';

/** A loadable that a screen keeps in its own state. */
export type LocalLoadable<Content> =
  | { state: 'hasNoValue' }
  | { state: 'loading' }
  | { state: 'hasValue'; content: Content }
  /** A `TavoError` or a text. */
  | { state: 'hasError'; content: unknown };

type AnyLoadable = LocalLoadable<unknown> | Loadable<unknown>;

export const hasNoValue = (loadable?: AnyLoadable | null): boolean => loadable?.state === 'hasNoValue';
export const hasValue = <Any extends AnyLoadable>(
  loadable?: Any | null,
): loadable is Extract<Any, { state: 'hasValue' }> => loadable?.state === 'hasValue';
export const isLoading = <Any extends AnyLoadable>(
  loadable?: Any | null,
): loadable is Extract<Any, { state: 'loading' }> => loadable?.state === 'loading';
export const hasError = <Any extends AnyLoadable>(
  loadable?: Any | null,
): loadable is Extract<Any, { state: 'hasError' }> => loadable?.state === 'hasError';
export const hasSomeError = (...loadables: AnyLoadable[]) => loadables.some(({ state }) => state === 'hasError');
export const isSomeLoading = (...loadables: AnyLoadable[]) => loadables.some(({ state }) => state === 'loading');

/** The backend's error message if there is one, otherwise `defaultText`, otherwise a general text. */
export function getLoadableErrorMessage(loadable?: AnyLoadable | null, defaultText?: string): string {
  const message =
    hasError(loadable) && 'content' in loadable ? getMessageFromErrorIfPresent(loadable.content) : undefined;
  return message || defaultText || remoteDataTexts('something_went_wrong');
}
