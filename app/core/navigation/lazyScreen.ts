import { type ComponentType, createElement, lazy, useState } from 'react';

/** Stays with the component that it began with, or a screen would begin anew. */
function StableScreen({ choose, props }: { choose: () => ComponentType; props: object }) {
  const [Screen] = useState(choose);
  return createElement(Screen, props);
}

/** What lets each screen whose code could not be loaded load it anew. */
const renewals = new Set<() => void>();

/** A screen that failed to load goes on failing until this is called, once the failure is on the screen. */
export function renewFailedScreens(): void {
  for (const renew of renewals) renew();
  renewals.clear();
}

/** A screen whose code loads when it is first opened: lazyScreen(() => import('./TaxiStack'), 'TaxiStack'). */
export function lazyScreen<Name extends string>(load: () => Promise<Record<Name, ComponentType>>, name: Name) {
  let loaded: ComponentType | undefined;
  const loadScreen = async () => {
    loaded = (await load())[name];
    return { default: loaded };
  };
  const createLazyComponent = () =>
    lazy(() =>
      loadScreen().catch((error) => {
        renewals.add(() => {
          lazyComponent = createLazyComponent();
        });
        throw error;
      }),
    );
  let lazyComponent = createLazyComponent();
  return Object.assign(
    (props: object) => createElement(StableScreen, { choose: () => loaded ?? lazyComponent, props }),
    {
      /**
       * For a screen that is likely to come next: once loaded, it opens without a blank one before it. The one that is just opening is
       * drawn first.
       */
      preload: () => void requestAnimationFrame(() => setTimeout(() => loadScreen().catch(() => {}))),
    },
  );
}
