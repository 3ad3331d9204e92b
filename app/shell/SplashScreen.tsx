import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Box } from '../design-system/Box';
import { LoopAnimation } from '../design-system/base/LoopAnimation';
import { TrainFill30Icon } from '../design-system/icons';
import { useTheme } from '../design-system/OrbelProvider';

const SHOWN_FOR = 1000;

/** Covers the first second, until the screens behind it are complete. */
export function SplashScreen({ withoutAnimation = false }: { withoutAnimation?: boolean }) {
  const [isShown, setIsShown] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(false), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  if (withoutAnimation) return <Box width="100%" height="100%" backgroundColor="white" />;
  if (!isShown) return null;
  return (
    <Box width="100%" height="100%" alignItems="center" justifyContent="center" backgroundColor="white">
      <DepartingTrain />
    </Box>
  );
}

const departing = { '0%': { transform: [{ translateX: '-100%' }] }, '100%': { transform: [{ translateX: '100%' }] } };

/** A train that runs along its track. */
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
