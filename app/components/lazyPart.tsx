import { type ComponentType, lazy, Suspense } from 'react';

/** A part of a screen that few see: its code loads when it is drawn, and without that the part stays away. */
export function lazyPart(load: () => Promise<ComponentType>): ComponentType {
  const Part = lazy(async () => ({ default: await load().catch(() => () => null) }));
  return () => (
    <Suspense fallback={null}>
      <Part />
    </Suspense>
  );
}
