/** How far the buttons of the player jump, on the locked phone, too. */
export const SECONDS_OF_A_JUMP = 15;
/** What nobody has opened for longer makes room on the home screen. */
export const DAYS_ON_HOME_SCREEN = 14;
