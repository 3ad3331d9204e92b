import { useEffect, useRef } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import { contentWidth } from '../../../../components/layout/contentWidth';
import { Box } from '../../../../design-system/Box';
import type { OriginalLeg } from '../../../../travel/legs/OriginalItinerary';
import type { Journeys } from '../../../../travel/orders/journeyRecords';
import { LegsHeaderItemCompact } from '../../summary/LegsHeaderItem';

interface SegmentsOverviewListProps {
  currentSegmentIndex: number;
  singleJourney: Journeys;
}

/** A page for each segment, which can't be swiped. */
export function SegmentsOverviewList({ currentSegmentIndex, singleJourney }: SegmentsOverviewListProps) {
  const width = Math.min(useWindowDimensions().width, contentWidth.maxWidth);
  const list = useRef<FlatList>(null);
  const pages = singleJourney.segments.map(({ legs }) => legs.map(({ originalLeg }) => originalLeg));
  useEffect(() => list.current?.scrollToOffset({ offset: width * currentSegmentIndex }));
  return (
    <FlatList
      ref={list}
      horizontal
      pagingEnabled
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={[contentWidth, { flexGrow: 0 }]}
      data={pages}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
      initialNumToRender={pages.length}
      renderItem={({ item, index }) => (
        <Box style={{ width }}>
          <SegmentPage legs={item} legsPerSegments={pages} isNotActive={index !== currentSegmentIndex} />
        </Box>
      )}
    />
  );
}

interface SegmentPageProps {
  legs: OriginalLeg[];
  legsPerSegments: OriginalLeg[][];
  isNotActive: boolean;
}

function SegmentPage({ legs, ...page }: SegmentPageProps) {
  const [first] = legs;
  if (!first) return null;
  // The timeline finds its segment by the identity of this array.
  return <LegsHeaderItemCompact legs={legs as [OriginalLeg, ...OriginalLeg[]]} horizontalMargin={18} {...page} />;
}
