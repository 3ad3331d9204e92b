import { type ComponentType, createElement, lazy, useState } from 'react';

/** Milliseconds in which even a slow phone has drawn a screen and slid it in. */
const OPENING_TIME = 500;

/** Keeps the component that it first rendered: switching to the loaded one would remount the screen. */
function StableScreen({ choose, props }: { choose: () => ComponentType; props: object }) {
  const [Screen] = useState(choose);
  return createElement(Screen, props);
}

/** Callbacks that make failed screens load their code again. */
const renewals = new Set<() => void>();

/** Lets failed screens load their code again. Call it once the failure is shown; until then they keep failing. */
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
       * For a screen that is likely to come next: once loaded, it opens without a blank one before it. Waits for the
       * screen that is just opening, which loading would hold up.
       */
      preload: () => void setTimeout(() => loadScreen().catch(() => {}), OPENING_TIME),
    },
  );
}
