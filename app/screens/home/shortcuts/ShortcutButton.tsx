import type { ReactElement } from 'react';
import { EntranceSmallPressableCard } from '../../../components/buttons/EntranceSmallPressableCard';

interface ShortcutButtonProps {
  onPress: () => void;
  title: string;
  /** Only for screen readers. */
  description: string;
  icon: ReactElement;
}

export const ShortcutButton = ({ title, ...card }: ShortcutButtonProps) => (
  <EntranceSmallPressableCard {...card}>{title}</EntranceSmallPressableCard>
);
