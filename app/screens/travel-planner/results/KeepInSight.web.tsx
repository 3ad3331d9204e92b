import { Component } from 'react';
import type { KeepInSightProps } from './KeepInSightProps';

interface Anchor {
  cell: Element;
  top: number;
}

/** The list's header and the heading of the first day. New entries are added below them. */
const HEADERS = 2;

/** Keeps the visible entries in place when others are added above them. Browsers don't do so at the top of a list. */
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
