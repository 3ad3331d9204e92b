import type { AccessibilityState, GestureResponderEvent, Role } from 'react-native';
import { theme } from '../theme';
import './pressesOnWhatMoves';
import type { PressTraits } from './types';

// The browser's focus ring is invisible on dark backgrounds; this one has a white gap. Text fields show focus by their
// border.
const focusRing = document.createElement('style');
// No ring for elements that are only focused to be read, such as titles.
focusRing.textContent = `:focus-visible:not(input, textarea, select, [data-only-read]) {
  outline: 2px solid ${theme.colors.night}; outline-offset: 2px; box-shadow: 0 0 0 2px ${theme.colors.white} }
  [data-only-read] { outline: none }`;
document.head.append(focusRing);

/** Roles with other names in browsers. */
const ROLES: Record<string, string> = { togglebutton: 'button', imagebutton: 'button' };

/** "Selected" is one of three attributes in browsers, depending on the role. */
function getSelectedState(role: string, isSelected: boolean | undefined) {
  if (isSelected === undefined) return {};
  if (role === 'radio' || role === 'checkbox' || role === 'switch') return { 'aria-checked': isSelected };
  if (role === 'button') return { 'aria-pressed': isSelected };
  return role === 'tab' ? { 'aria-selected': isSelected } : {};
}

function getState(role: string, { busy, checked, expanded, selected }: AccessibilityState) {
  return {
    ...getSelectedState(role, selected),
    ...(busy !== undefined && { 'aria-busy': busy }),
    ...(checked !== undefined && { 'aria-checked': checked }),
    ...(expanded !== undefined && role && { 'aria-expanded': expanded }),
  };
}

/** Keys that the toolkit doesn't handle: Space for everything but buttons, Enter for links without an address. */
const isForgottenKey = (role: string, key: string, hasAddress: boolean) =>
  role === 'link' ? key === 'Enter' && !hasAddress : key === ' ' && role !== 'button';

export function getPressTraits({ accessible, accessibilityRole, accessibilityState, href, onPress }: PressTraits) {
  const role = accessible === false ? '' : (ROLES[accessibilityRole ?? ''] ?? accessibilityRole ?? '');
  const pressByKey = (event: KeyboardEvent) => {
    if (event.target !== event.currentTarget || event.repeat || !isForgottenKey(role, event.key, !!href)) return;
    event.preventDefault();
    onPress?.();
  };
  const press = (event: GestureResponderEvent) => {
    if (href) event.preventDefault(); // `onPress` opens the address
    onPress?.(event);
  };
  return {
    ...(role && { role: role as Role }),
    ...getState(role, accessibilityState ?? {}),
    ...(href && { href }),
    ...(accessible === false && { tabIndex: -1 as const }),
    ...(onPress && { onPress: press, onKeyDown: pressByKey }),
  };
}
