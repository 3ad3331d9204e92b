import { type RefObject, useLayoutEffect } from 'react';
import { setAccessibilityFocus } from '../../platform/setAccessibilityFocus';
import { notePassedOnFocus } from '../../platform/watchFocus';

/** In milliseconds: the title of a screen that comes meanwhile takes the focus first. */
const UNTIL_TITLE = 700;

const MOST_WAITS = 10;

/** What comes in its place is worth waiting for. */
const LOADER = '[role=progressbar]';

/** What a traveller can be led to. Fields would open the keyboard, and tabs are no part of the screen. */
const STOPS = `a[href], button, iframe, [tabindex="0"]:not(input, textarea, [role=tab]), [role=heading], ${LOADER}`;

interface Place {
  parent: HTMLElement;
  /** Among the parent's children. */
  at: number;
}

const isInSight = (element: HTMLElement) =>
  element.checkVisibility({ visibilityProperty: true }) && !element.closest('[aria-hidden=true], [inert]');

/**
 * For browsers, where the focus goes with the pressed button: it then goes to what took the place of that, else to what
 * follows there. Phones find such a place by themselves.
 */
export function usePassedOnFocus(area: RefObject<unknown>): void {
  useLayoutEffect(
    () => () => {
      const element = area.current as HTMLElement | null;
      if (element && document.activeElement === element) passFocusOn(element);
    },
    [area],
  );
}

function passFocusOn(gone: HTMLElement): void {
  const places: Place[] = [];
  for (let element = gone; element.parentElement; element = element.parentElement)
    places.push({ parent: element.parentElement, at: [...element.parentElement.children].indexOf(element) });
  let waits = 0;
  // Whoever has pressed something else meanwhile is led by that, also while its screen is still coming in.
  let hasMovedOn = false;
  addEventListener('focusin', () => (hasMovedOn = true), { once: true });
  const go = () => {
    if (hasMovedOn || document.activeElement !== document.body) return;
    const stop = findStop(places.filter(({ parent }) => parent.isConnected && isInSight(parent)));
    waits += 1;
    if (stop?.matches(LOADER) && waits < MOST_WAITS) setTimeout(go, UNTIL_TITLE);
    else if (stop && stop.tabIndex >= 0) stop.focus({ preventScroll: true });
    else setAccessibilityFocus(stop as never);
    notePassedOnFocus();
  };
  setTimeout(go, UNTIL_TITLE);
}

/** What follows the place, as near to it as there is something; at the end of the page, what comes before it. */
function findStop(places: Place[]): HTMLElement | undefined {
  const getStops = ({ parent }: Place) => [...parent.querySelectorAll<HTMLElement>(STOPS)].filter(isInSight);
  for (const place of places) {
    const before = [...place.parent.children].slice(0, place.at);
    const next = getStops(place).find((stop) => !before.some((child) => child.contains(stop)));
    if (next) return next;
  }
  return places.map((place) => getStops(place).at(-1)).find(Boolean);
}
