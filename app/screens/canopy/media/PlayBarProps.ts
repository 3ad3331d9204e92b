export interface PlayBarProps {
  /** There the tab bar keeps it clear of the phone's edge. */
  isPlayBarOnHomeScreen?: boolean;
}
