import type { Navigation } from '../../../core/navigation/useNavigation';

export interface CanopyContainerProps {
  navigation: Navigation;
  /** The traveller doesn't want the section. */
  onDecline: () => void;
}
