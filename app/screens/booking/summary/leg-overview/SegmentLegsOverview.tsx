import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colors } from '../../../../components/colors';
import { SHORTER_SIDE } from '../../../../core/device/device';
import type { OriginalLeg } from '../../../../travel/legs/OriginalItinerary';
import { LegOverviewListItem } from './LegOverviewListItem';

interface SegmentLegsOverviewProps {
  leg: OriginalLeg;
  legIndex: number;
  numberOfLegs: number;
  numberOfSegments: number;
  currentIndex: number;
  activeIndex: number;
  style?: StyleProp<ViewStyle>;
}

const POINT = 8;
/** The lowest readable opacity. */
const READABLE = 0.65;
const MIN_WIDTH = (SHORTER_SIDE - 28 - 70) / 2;

const getColor = (isActive: boolean) => (isActive ? colors.darkGrey : colors.lightBlue60);

/** One section of a booking's timeline, from one point to the next. */
export function SegmentLegsOverview({
  leg,
  legIndex,
  numberOfLegs,
  numberOfSegments,
  currentIndex,
  activeIndex,
  style,
}: SegmentLegsOverviewProps) {
  const isActive = currentIndex === activeIndex;
  const isVeryLast = numberOfSegments === currentIndex + 1 && numberOfLegs === legIndex + 1;
  return (
    <View style={[{ flexDirection: 'row', alignItems: 'flex-end' }, style]}>
      <LegPoint isActive={isActive || activeIndex + 1 === currentIndex} />
      <View aria-hidden style={{ minWidth: MIN_WIDTH, opacity: isActive ? 1 : READABLE }}>
        <View style={{ flexDirection: 'row', justifyContent: 'center', paddingHorizontal: 6, paddingBottom: 6 }}>
          <LegOverviewListItem leg={leg} insertDelimiter={false} />
        </View>
        <View style={{ height: 2, marginBottom: (POINT - 2) / 2, backgroundColor: getColor(isActive) }} />
      </View>
      {isVeryLast && <LegPoint isActive={activeIndex + 1 === numberOfSegments} />}
    </View>
  );
}

const LegPoint = ({ isActive }: { isActive: boolean }) => (
  <View style={{ width: POINT, height: POINT, borderRadius: POINT / 2, backgroundColor: getColor(isActive) }} />
);
