export const canopyRules = {
  /** How far the buttons of the player jump, on the locked phone, too. */
  secondsOfJump: 15,
  /** What nobody has opened for longer makes room on the home screen. */
  daysOnHomeScreen: 14,
};
