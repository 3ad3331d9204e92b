import { type ComponentType, createElement, lazy, useState } from 'react';

/** Stays with the component that it began with, or a screen would begin anew. */
function StableScreen({ choose, props }: { choose: () => ComponentType; props: object }) {
  const [Screen] = useState(choose);
  return createElement(Screen, props);
}

/** A screen whose code loads when it is first opened: lazyScreen(() => import('./TaxiStack'), 'TaxiStack'). */
export function lazyScreen<Name extends string>(load: () => Promise<Record<Name, ComponentType>>, name: Name) {
  let loaded: ComponentType | undefined;
  const loadScreen = async () => {
    loaded = (await load())[name];
    return { default: loaded };
  };
  const lazyComponent = lazy(loadScreen);
  return Object.assign(
    (props: object) => createElement(StableScreen, { choose: () => loaded ?? lazyComponent, props }),
    {
      /** For a screen that is likely to come next: once loaded, it opens without a blank one before it. */
      preload: () => void loadScreen().catch(() => {}),
    },
  );
}
