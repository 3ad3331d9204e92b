/*
 * Draws stops as markers from two sources: a global list, and the stops of the region on screen,
 * which are fetched anew once the map has come to rest. Both sources are fetched again when the
 * retry count changes. They share one memoised marker, which hides itself outside the zoom levels
 * of its stop. While the feature flag is off, neither source is mounted, so nothing is fetched.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../../components/colors';
import { removeDuplicates } from '../../../core/decoding/objects';
import { useRetryCount } from '../../../core/remoteData/failedReads';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { LegMode } from '../../../travel/legs/LegMode';
import { TransportModeIcon } from '../../../travel/legs/TransportModeIcon';
import { useCurrentRegion, useIsZoomLevelBetween } from '../../../travel/map/region/currentRegion';
import { BaseMarker } from './BaseMarker';
import { fetchGlobalPois, fetchPoiForRegion, type Poi } from './pois';
import { useMemoCoordinate } from './useMemoCoordinate';

interface PoiMarkersProps {
  /** Must be a stable function. Otherwise all markers re-render whenever the map moves. */
  onPoiSelected: (poi: Poi) => void;
}

/** The stops and stations on the map. */
export const PoiMarkers = (props: PoiMarkersProps) =>
  useFeatureFlag('show-poi-markers-in-find-journey-map') ? (
    <>
      <GlobalPois {...props} />
      <PoiMarkersContainer {...props} />
    </>
  ) : null;

function GlobalPois({ onPoiSelected }: PoiMarkersProps) {
  const [pois, setPois] = useState<Poi[]>([]);
  const attempt = useRetryCount();
  // Runs again when the network or the traveller returns. Otherwise a map opened without a network would stay empty.
  useEffect(() => {
    // An empty result is ignored, so a later attempt that finds nothing leaves the earlier markers
    // in place.
    fetchGlobalPois().then((found) => found.length > 0 && setPois(found));
  }, [attempt]);
  return pois.map((poi) => <PoiMarker key={poi.id} poi={poi} onPoiSelected={onPoiSelected} />);
}

/** How long the map must be still before its stops are fetched, in milliseconds. */
const REST = 250;

function PoiMarkersContainer({ onPoiSelected }: PoiMarkersProps) {
  const region = useCurrentRegion();
  const attempt = useRetryCount();
  const [pois, setPois] = useState<Poi[]>([]);
  useEffect(() => {
    // Each run of the effect has its own flag. Clearing the timer stops a fetch that hasn't begun,
    // and the flag drops the answer of one already under way. Without it, a slow answer for the
    // previous region could replace the stops of the current one.
    let isLatest = true;
    const timer = setTimeout(async () => {
      const found = await fetchPoiForRegion(region);
      // Unlike in the global list, an empty result counts, because the new region may have no
      // stops.
      if (isLatest) setPois(found);
    }, REST);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [region, attempt]);
  return pois.map((poi) => <PoiMarker key={poi.id} poi={poi} onPoiSelected={onPoiSelected} />);
}

const PoiMarker = memo(({ poi, onPoiSelected }: PoiMarkersProps & { poi: Poi }) => {
  const { id, lat, lon, minLevel, maxLevel, modes } = poi;
  const coordinate = useMemoCoordinate(lat, lon);
  // The component stays mounted while it draws nothing, so it can appear again by itself when the
  // zoom level changes.
  if (!useIsZoomLevelBetween(minLevel, maxLevel, coordinate)) return null;
  return (
    <BaseMarker identifier={id} coordinate={coordinate} onPress={() => onPoiSelected(poi)}>
      <View style={styles.tiles}>
        {removeDuplicates(modes).map((mode) => (
          <ModeIcon key={mode} mode={mode} />
        ))}
      </View>
    </BaseMarker>
  );
});

/**
 * Other modes get no tile: a stop with a train and an unlisted mode shows just the train.
 */
const MODES_WITH_TILE: LegMode[] = [LegMode.TRAIN, LegMode.BUS, LegMode.TRAM, LegMode.METRO, LegMode.WATER];

const ModeIcon = ({ mode }: { mode: LegMode }) =>
  MODES_WITH_TILE.includes(mode) ? (
    <View style={styles.tile}>
      <TransportModeIcon mode={mode} variant="filled-small" color="white" />
    </View>
  ) : null;

/**
 * The row clips its square tiles to its own rounded corners, so two tiles look like one badge, 40
 * wide. Each tile's width of 20 includes the padding, which leaves 12 for the icon.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', borderRadius: 4, overflow: 'hidden' },
  tile: {
    width: 20,
    padding: 4,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.darkGreen,
  },
});
