/*
 * Collects text through the children of nested elements without rendering them, so words that a
 * component adds itself aren't found.
 */
import { isValidElement, type ReactNode } from 'react';

/** The text inside an element, for screen readers. */
export function getNodeText(node: ReactNode): string {
  if (!node || node === true) return '';
  if (typeof node === 'string' || typeof node === 'number') return String(node);
  if (Array.isArray(node)) return node.map(getNodeText).join('  ');
  return isValidElement<{ children?: ReactNode }>(node) ? getNodeText(node.props.children) : '';
}
