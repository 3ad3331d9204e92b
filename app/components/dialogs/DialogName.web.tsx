import { useEffect, useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { markOpened } from '../../design-system/base/lastOpened';
import { setAccessibilityFocus } from '../../platform/setAccessibilityFocus';

const getDialogAround = (marker: ViewInstance | null) =>
  (marker as unknown as HTMLElement | null)?.closest('[aria-modal]');

/** The outermost element that the toolkit adds to the page for the dialog. */
function getLayerAround(marker: ViewInstance | null): HTMLElement | null {
  let layer = marker as unknown as HTMLElement | null;
  while (layer && layer.parentElement !== document.body) layer = layer.parentElement;
  return layer;
}

/**
 * Names the surrounding dialog for screen readers: by the given name, its first heading or its first words. Also
 * disables the dialog while it closes.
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
  useLayoutEffect(markOpened, []);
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
    // Focusable, so that screen readers start with its name, and pressing beside its buttons keeps the focus inside.
    dialog.tabIndex = -1;
    dialog.dataset.onlyRead = '';
    // The toolkit removes the role while another dialog is above.
    const observer = new MutationObserver(() => dialog.role || dialog.setAttribute('role', 'dialog'));
    observer.observe(dialog, { attributeFilter: ['role'] });
    return () => observer.disconnect();
  }, []);
  // While the dialog fades out, the page behind is already usable and keeps the focus. On slow machines this takes a
  // while.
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
      // The toolkit has moved the focus back to the button that opened the dialog; undo this if the user has moved on.
      pressedBehind.current?.focus();
      setTimeout(focusTitle, 50);
    },
    [],
  );
  return <View ref={marker} />;
}

/** Focuses the page's title if a dialog opened by itself, so that no button can get the focus back. */
function focusTitle() {
  if (document.activeElement !== document.body) return;
  const titles = [...document.querySelectorAll<HTMLElement>('h1')];
  const title = titles.find((one) => one.checkVisibility() && !one.closest('[aria-hidden=true], [inert]'));
  setAccessibilityFocus(title as never);
}
