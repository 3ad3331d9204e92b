export interface PlayBarProps {
  /** On the home screen, the tab bar is already below the player. */
  isPlayBarOnHomeScreen?: boolean;
}
