import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ScreenView } from '../components/layout/ScreenView';
import { LoopAnimation } from '../design-system/base/LoopAnimation';
import { TrainFill30Icon } from '../design-system/icons';
import { useTheme } from '../design-system/OrbelProvider';

const SHOWN_FOR = 1000;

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
      <DepartingTrain />
    </ScreenView>
  );
}

const departing = { '0%': { transform: [{ translateX: '-100%' }] }, '100%': { transform: [{ translateX: '100%' }] } };

/** A train runs along its track from end to end. */
function DepartingTrain() {
  const { colors } = useTheme();
  return (
    <View style={{ width: 200, overflow: 'hidden' }}>
      <LoopAnimation
        keyframes={departing}
        duration={2 * SHOWN_FOR}
        speed={2}
        isLooping={false}
        style={{ alignItems: 'center' }}
      >
        <TrainFill30Icon color="primaryGreen" />
      </LoopAnimation>
      <View style={{ height: 2, borderRadius: 1, backgroundColor: colors.primaryGreen }} />
    </View>
  );
}
