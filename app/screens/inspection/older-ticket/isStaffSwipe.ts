/** Where and when a finger was. */
export interface Touch {
  pageX: number;
  pageY: number;
  /** In milliseconds. */
  timestamp: number;
}

/** Staff mark a ticket with one fast stroke over almost the whole screen, which nobody makes by accident. */
export const isStaffSwipe = (start: Touch, end: Touch, screenWidth: number): boolean =>
  end.pageX - start.pageX >= 0.8 * screenWidth &&
  end.pageY - start.pageY <= 50 &&
  end.timestamp - start.timestamp <= 2000;
