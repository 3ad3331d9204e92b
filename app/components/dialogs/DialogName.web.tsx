import { useEffect, useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { noteArrival } from '../../design-system/base/lastArrival';
import { setAccessibilityFocus } from '../../platform/setAccessibilityFocus';

const getDialogAround = (marker: ViewInstance | null) =>
  (marker as unknown as HTMLElement | null)?.closest('[aria-modal]');

/** All that the toolkit has put over the app for it. */
function getLayerAround(marker: ViewInstance | null): HTMLElement | null {
  let layer = marker as unknown as HTMLElement | null;
  while (layer && layer.parentElement !== document.body) layer = layer.parentElement;
  return layer;
}

/**
 * Names the dialog around it: as told, else after its first heading, else after its first words. While it closes, nothing
 * presses anything in it.
 */
export function DialogName({ name, isClosing }: { name: string | undefined; isClosing: boolean }) {
  const marker = useRef<ViewInstance>(null);
  const setName = () => {
    const dialog = getDialogAround(marker.current);
    const heading = dialog?.querySelector('h1, h2, h3, h4, h5, h6, [role=heading]');
    const label =
      name || heading?.textContent || dialog?.querySelector('iframe')?.title || dialog?.textContent?.slice(0, 80);
    if (label) dialog?.setAttribute('aria-label', label);
  };
  useLayoutEffect(noteArrival, []);
  useEffect(setName);
  useEffect(() => {
    const dialog = getDialogAround(marker.current);
    if (!dialog) return;
    const observer = new MutationObserver(setName);
    observer.observe(dialog, { childList: true, subtree: true });
    return () => observer.disconnect();
  });
  useEffect(() => {
    const dialog = getDialogAround(marker.current) as HTMLElement | null | undefined;
    if (!dialog) return;
    // It takes the focus first, and so is read by its name; and a press beside its buttons leaves the focus in it.
    dialog.tabIndex = -1;
    dialog.dataset.onlyRead = '';
    // The toolkit takes the role away while another dialog lies above.
    const observer = new MutationObserver(() => dialog.role || dialog.setAttribute('role', 'dialog'));
    observer.observe(dialog, { attributeFilter: ['role'] });
    return () => observer.disconnect();
  }, []);
  // What is seen behind it again can be pressed again, and keeps the focus: on a slow machine it takes its time to go.
  useEffect(() => void getLayerAround(marker.current)?.toggleAttribute('inert', isClosing), [isClosing]);
  const pressedBehind = useRef<HTMLElement>(null);
  useLayoutEffect(
    () => () => {
      const focused = document.activeElement as HTMLElement;
      const isBehind = focused !== document.body && !getLayerAround(marker.current)?.contains(focused);
      pressedBehind.current = isBehind ? focused : null;
    },
    [],
  );
  useEffect(
    () => () => {
      // The toolkit has given the focus back to what had opened the dialog.
      pressedBehind.current?.focus();
      setTimeout(focusTitle, 50);
    },
    [],
  );
  return <View ref={marker} />;
}

/** A dialog that opened by itself has nobody to give the focus back to. */
function focusTitle() {
  if (document.activeElement !== document.body) return;
  const titles = [...document.querySelectorAll<HTMLElement>('h1')];
  const title = titles.find((one) => one.checkVisibility() && !one.closest('[aria-hidden=true], [inert]'));
  setAccessibilityFocus(title as never);
}
