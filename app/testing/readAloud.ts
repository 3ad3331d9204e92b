import { screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

/** For `test.each`, as both phones must read a screen correctly. */
export const PHONES = ['ios', 'android'] as const;

/** Until mocks are restored, the app runs on this phone. */
export const poseAs = (phone: (typeof PHONES)[number]) => jest.replaceProperty(Platform, 'OS', phone);

type Node = string | { type: string; props: Record<string, unknown>; children: Node[] | null };

const isHidden = (props: Record<string, unknown>) =>
  props['aria-hidden'] === true ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants';

function getWords(node: Node): string {
  if (typeof node === 'string') return node;
  if (isHidden(node.props)) return '';
  const own = node.props.accessibilityLabel ?? node.props['aria-label'];
  return own ? String(own) : (node.children ?? []).map(getWords).filter(Boolean).join(' ');
}

/**
 * What VoiceOver and TalkBack read on the current screen. Each line is one stop: role, text and hint. `faults` lists
 * buttons that screen readers can't reach or don't announce.
 */
export function readAloud(): { lines: string[]; faults: string[] } {
  const lines: string[] = [];
  const faults: string[] = [];
  const read = (node: Node, around?: string): void => {
    if (typeof node === 'string' || isHidden(node.props)) return;
    const { type, props, children } = node;
    const isText = type === 'Text';
    const isStop = props.accessible === true || type === 'TextInput' || (isText && props.accessible !== false);
    const isPressed = typeof props.onClick === 'function' && props.accessible !== false && !isText;
    const role = props.accessibilityRole ?? props.role;
    const words = getWords(node).trim();
    if (isStop && around === undefined && (words || !isText)) {
      lines.push(
        [role && `${role}:`, words, props.accessibilityHint && `(${props.accessibilityHint})`]
          .filter(Boolean)
          .join(' '),
      );
    }
    if (isPressed && around !== undefined) faults.push(`"${words}" can't be reached inside "${around}"`);
    if (isPressed && !role) faults.push(`"${words}" doesn't tell that it can be pressed`);
    if (isStop && !isText && !words) faults.push(`a ${role ?? type} without words`);
    for (const child of children ?? []) read(child, isStop ? (around ?? words) : around);
  };
  const tree = screen.toJSON() as Node | Node[] | null;
  for (const node of [tree].flat()) if (node) read(node);
  return { lines, faults };
}
