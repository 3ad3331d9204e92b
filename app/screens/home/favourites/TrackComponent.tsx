import { Text } from '../../../design-system/Text';
import { LegMode } from '../../../travel/legs/LegMode';
import { favoriteTexts } from '../../../travel/stations/favoriteTexts';

interface TrackComponentProps {
  track: string | undefined;
  mode: LegMode;
}

/** Trains have tracks, everything else has platforms. */
export const TrackComponent = ({ track, mode }: TrackComponentProps) =>
  track ? (
    <Text variant="xs" color="dimGrey" numberOfLines={2} maxWidth={130}>
      {`${favoriteTexts(mode === LegMode.TRAIN ? 'track' : 'platform')} ${track}`}
    </Text>
  ) : null;
