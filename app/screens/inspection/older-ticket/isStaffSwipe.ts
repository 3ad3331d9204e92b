export interface Touch {
  pageX: number;
  pageY: number;
  /** In milliseconds. */
  timestamp: number;
}

/**
 * Whether the gesture marks the ticket as scanned: a fast swipe across most of the screen, which is unlikely by
 * accident.
 */
export const isStaffSwipe = (start: Touch, end: Touch, screenWidth: number): boolean =>
  end.pageX - start.pageX >= 0.8 * screenWidth &&
  end.pageY - start.pageY <= 50 &&
  end.timestamp - start.timestamp <= 2000;
