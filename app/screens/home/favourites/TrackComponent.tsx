import { Text } from '../../../design-system/Text';
import { LegMode } from '../../../travel/legs/LegMode';
import { homeFavoritesTexts } from './homeFavoritesTexts';

interface TrackComponentProps {
  track: string | undefined;
  mode: LegMode;
}

/** Trains have tracks, all others have platforms. */
export const TrackComponent = ({ track, mode }: TrackComponentProps) =>
  track ? (
    <Text variant="xs" color="dimGrey" numberOfLines={2} maxWidth={130}>
      {`${homeFavoritesTexts(mode === LegMode.TRAIN ? 'track' : 'platform')} ${track}`}
    </Text>
  ) : null;
