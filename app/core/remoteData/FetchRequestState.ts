export type FetchRequestState<Body> =
  | { type: 'not-asked' }
  | { type: 'loading' }
  | { type: 'success'; body: Body }
  | { type: 'error'; error: unknown }
  /** Loading again, with the last good body. Only `useReloadableFetchRequest` uses this state. */
  | { type: 'reloading'; body: Body };

// biome-ignore lint/suspicious/noExplicitAny: the tests take requests of any body
type AnyState = FetchRequestState<any>;

export const NotAsked = { type: 'not-asked' } as const;
export const Loading = { type: 'loading' } as const;
export const SuccessResponse = <Body>(body: Body) => ({ type: 'success', body }) as const;
export const FetchError = (error: unknown) => ({ type: 'error', error }) as const;

export const isNotAsked = (state: AnyState): state is { type: 'not-asked' } => state.type === 'not-asked';
export const isLoading = (state: AnyState): state is { type: 'loading' } => state.type === 'loading';
export const isSuccess = <Body>(state: FetchRequestState<Body>): state is { type: 'success'; body: Body } =>
  state.type === 'success';
export const isError = (state: AnyState): state is { type: 'error'; error: unknown } => state.type === 'error';
export const isSomeLoading = (...states: AnyState[]) => states.some(isLoading);

export const getBodyOfReloadableRequest = <Body>(state: FetchRequestState<Body>): Body | undefined =>
  state.type === 'success' || state.type === 'reloading' ? state.body : undefined;
