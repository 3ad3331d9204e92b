export const canopyRules = {
  /** How far the player's buttons skip, also on the lock screen. */
  secondsOfJump: 15,
  /** Content that hasn't been opened for this long disappears from the home screen. */
  daysOnHomeScreen: 14,
};
