import { type RefObject, useLayoutEffect } from 'react';
import { setAccessibilityFocus } from '../../platform/setAccessibilityFocus';
import { notePassedOnFocus } from '../../platform/watchFocus';

/** Milliseconds to wait, so that the title of a new screen can take the focus first. */
const UNTIL_TITLE = 700;

const MOST_WAITS = 10;

/** A loader is about to be replaced, so it is worth waiting. */
const LOADER = '[role=progressbar]';

/**
 * Elements that may get the focus. Not fields, which would open the keyboard, nor tabs, which aren't part of the
 * screen.
 */
const STOPS = `a[href], button, iframe, [tabindex="0"]:not(input, textarea, [role=tab]), [role=heading], ${LOADER}`;

interface Place {
  parent: HTMLElement;
  /** Index among the parent's children. */
  at: number;
}

const isInSight = (element: HTMLElement) =>
  element.checkVisibility({ visibilityProperty: true }) && !element.closest('[aria-hidden=true], [inert]');

/**
 * In browsers the focus is lost when the focused button disappears. This moves it to the button's replacement, or to
 * whatever follows. Phones do so by themselves.
 */
export function usePassFocusOnUnmount(area: RefObject<unknown>): void {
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
  // If the traveller has focused something else meanwhile, leave it to that, even if its screen is still opening.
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

/** The nearest element after the place or, at the end of the page, the one before it. */
function findStop(places: Place[]): HTMLElement | undefined {
  const getStops = ({ parent }: Place) => [...parent.querySelectorAll<HTMLElement>(STOPS)].filter(isInSight);
  for (const place of places) {
    const before = [...place.parent.children].slice(0, place.at);
    const next = getStops(place).find((stop) => !before.some((child) => child.contains(stop)));
    if (next) return next;
  }
  return places.map((place) => getStops(place).at(-1)).find(Boolean);
}
