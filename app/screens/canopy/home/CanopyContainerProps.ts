import type { Navigation } from '../../../core/navigation/useNavigation';

export interface CanopyContainerProps {
  navigation: Navigation;
  /** Called when the traveller doesn't want the section. */
  onDecline: () => void;
}
