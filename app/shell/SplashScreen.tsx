import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { ScreenView } from '../components/ScreenView';
import { LoopAnimation } from '../design-system/base/LoopAnimation';
import { TrainFill30Icon } from '../design-system/icons';
import { useTheme } from '../design-system/OrbelProvider';

const SHOWN_FOR = 1000;
const WIDTH = 200;

/** Covers the first second, while the screens behind it settle. */
export function SplashScreen({ withoutAnimation = false }: { withoutAnimation?: boolean }) {
  const [isShown, setIsShown] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(false), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  if (withoutAnimation) return <ScreenView />;
  if (!isShown) return null;
  return (
    <ScreenView style={{ alignItems: 'center', justifyContent: 'center' }}>
      <LoopAnimation duration={2 * SHOWN_FOR} speed={2} isLooping={false}>
        {(progress) => <DepartingTrain progress={progress} />}
      </LoopAnimation>
    </ScreenView>
  );
}

/** A train runs along its track from end to end. */
function DepartingTrain({ progress }: { progress: Animated.Value }) {
  const { colors } = useTheme();
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-WIDTH, WIDTH] });
  return (
    <View style={{ width: WIDTH, overflow: 'hidden' }}>
      <Animated.View style={{ alignItems: 'center', transform: [{ translateX }] }}>
        <TrainFill30Icon color="primaryGreen" />
      </Animated.View>
      <View style={{ height: 2, borderRadius: 1, backgroundColor: colors.primaryGreen }} />
    </View>
  );
}
