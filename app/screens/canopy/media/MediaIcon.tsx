import { NewspaperOutline24Icon, PodcastOutline24Icon, SchoolOutline24Icon } from '../../../design-system/icons';
import { MediaType } from './loyaltyMedia';

const icons = {
  [MediaType.NEWSPAPER]: NewspaperOutline24Icon,
  [MediaType.MAGAZINE]: NewspaperOutline24Icon,
  [MediaType.AUDIOBOOK]: SchoolOutline24Icon,
  [MediaType.PODCAST]: PodcastOutline24Icon,
};

export function MediaIcon({ type }: { type: MediaType }) {
  const Icon = icons[type];
  return <Icon />;
}
