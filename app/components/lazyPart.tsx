import { type ComponentType, lazy, Suspense } from 'react';

/** A rarely needed part of a screen, whose code is loaded when it renders. If loading fails, nothing is shown. */
export function lazyPart<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  const Part = lazy(async () => ({ default: await load().catch((): ComponentType<Props> => () => null) }));
  return (props) => (
    <Suspense fallback={null}>
      <Part {...props} />
    </Suspense>
  );
}
