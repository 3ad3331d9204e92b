import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { SkeletonLoader } from '../../../../components/motion/SkeletonLoader';
import { isAndroid } from '../../../../core/device/device';

const HEIGHT = 160;
const CARDS = [0, 1, 2, 3, 4];

export function DepartureLoadingItem() {
  const { width } = useWindowDimensions();
  const [left, right, middle] = [30, width - 30, width / 2];
  const iconAt = isAndroid() ? 60 : 56;
  return (
    <SkeletonLoader.Loader height={HEIGHT} width={width} duration={1200}>
      <SkeletonLoader.SmallText x={left} y={24} width={70} />
      <SkeletonLoader.LargeText x={left} y={44} width={60} />
      <SkeletonLoader.SmallText x={left} y={78} width={50} />
      <SkeletonLoader.SmallText x={right - 70} y={24} width={70} />
      <SkeletonLoader.LargeText x={right - 60} y={44} width={60} />
      <SkeletonLoader.SmallText x={right - 50} y={78} width={50} />
      <SkeletonLoader.Line x={left + 84} y={iconAt - 1} width={width - 2 * (left + 84)} height={2} />
      <SkeletonLoader.Circle cx={left + 84} cy={iconAt} r={3.5} />
      <SkeletonLoader.Circle cx={right - 84} cy={iconAt} r={3.5} />
      <SkeletonLoader.Circle cx={middle} cy={iconAt} r={12} />
      <SkeletonLoader.Line x={left} y={123} width={width - 2 * left} height={1} />
      <SkeletonLoader.Circle cx={left + 8} cy={142} r={8} />
      <SkeletonLoader.SmallText x={left + 28} y={136} width={90} />
      <SkeletonLoader.SmallText x={right - 60} y={136} width={60} />
    </SkeletonLoader.Loader>
  );
}

export const DepartureLoadingAnimationContainer = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[{ flex: 1, overflow: 'hidden' }, style]}>
    {CARDS.map((card) => (
      <DepartureLoadingItem key={card} />
    ))}
  </View>
);
