import { Component } from 'react';
import type { KeepInSightProps } from './KeepInSightProps';

interface Anchor {
  cell: Element;
  top: number;
}

/** The list's header and that of the first day: new entries come below them. */
const HEADERS = 2;

/** What the traveller looks at stays where it is when entries come in above it. Browsers don't at the upper end. */
export class KeepInSight extends Component<KeepInSightProps> {
  override getSnapshotBeforeUpdate(before: KeepInSightProps): Anchor | null {
    if (before.entries === this.props.entries) return null;
    const scroller = this.getScroller();
    const cells = [...(scroller?.firstElementChild?.children ?? [])].slice(HEADERS);
    const upperEdge = scroller?.getBoundingClientRect().top ?? 0;
    const cell = cells.find((one) => one.getBoundingClientRect().bottom > upperEdge);
    return cell ? { cell, top: cell.getBoundingClientRect().top } : null;
  }

  override componentDidUpdate(_before: KeepInSightProps, _state: unknown, anchor: Anchor | null): void {
    const scroller = this.getScroller();
    if (!anchor?.cell.isConnected || !scroller) return;
    scroller.scrollTop += anchor.cell.getBoundingClientRect().top - anchor.top;
  }

  override render() {
    return this.props.children;
  }

  private getScroller() {
    return this.props.getScroller() as Element | null | undefined;
  }
}
