import { View } from 'react-native';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { LoopAnimation } from '../../../design-system/base/LoopAnimation';
import type { Keyframes } from '../../../design-system/base/LoopAnimationProps';
import { Text } from '../../../design-system/Text';
import { useIsMotionReduced } from '../../../platform/useIsMotionReduced';
import { TaxiIllustration } from '../parts/taxiIllustrations';
import { trackingTexts } from './trackingTexts';

/** Milliseconds for all five texts, so one second is 4 %. */
const ROUND = 25_000;

/** Each text is hidden for 1 s, fades in for 1.5 s, stays for 1 s and fades out for 1.5 s. */
function getKeyframes(index: number): Keyframes {
  const start = 20 * index;
  const frames: Keyframes = {
    [`${start + 4}%`]: { opacity: 0 },
    [`${start + 10}%`]: { opacity: 1 },
    [`${start + 14}%`]: { opacity: 1 },
    [`${start + 20}%`]: { opacity: 0 },
  };
  return { '0%': { opacity: 0 }, ...frames, '100%': { opacity: 0 } };
}

const keyframes = [0, 1, 2, 3, 4].map(getKeyframes);

/** Places the text below the car. */
const TEXT_TOP = 180;

const DRIVE = {
  '0%': { transform: [{ translateX: -14 }] },
  '50%': { transform: [{ translateX: 14 }] },
  '100%': { transform: [{ translateX: -14 }] },
};

/** Shown while the company looks for a car. */
export function UnassignedAnimation({ companyName }: { companyName?: string }) {
  const isMotionReduced = useIsMotionReduced();
  const isLandscape = useIsLandscape(); // in landscape the map needs the space
  const texts = [
    companyName ? `${companyName} ${trackingTexts('animated_unassigned_taxi_one')}` : trackingTexts('fetchingStatus'),
    trackingTexts('animated_unassigned_taxi_two'),
    trackingTexts('animated_unassigned_taxi_three'),
    trackingTexts('animated_unassigned_taxi_four'),
    trackingTexts('animated_unassigned_taxi_five'),
  ];
  return (
    <View style={{ height: isLandscape ? 90 : 300, width: '100%' }}>
      {isLandscape ? null : (
        <View style={{ height: TEXT_TOP, justifyContent: 'center' }}>
          <LoopAnimation keyframes={DRIVE} duration={6000} easing="ease-in-out">
            <TaxiIllustration width={160} />
          </LoopAnimation>
        </View>
      )}
      {isMotionReduced
        ? texts.slice(0, 1).map((text) => <WaitingText key={text}>{text}</WaitingText>)
        : texts.map((text, index) => (
            <AnimatedText key={text} top={isLandscape ? 24 : TEXT_TOP} keyframes={keyframes[index] as Keyframes}>
              {text}
            </AnimatedText>
          ))}
    </View>
  );
}

interface AnimatedTextProps {
  keyframes: Keyframes;
  top: number;
  children: string;
}

const AnimatedText = ({ keyframes: ownKeyframes, top, children }: AnimatedTextProps) => (
  <LoopAnimation
    keyframes={ownKeyframes}
    duration={ROUND}
    easing="ease-in-out"
    style={{ position: 'absolute', top, left: 0, right: 0 }}
  >
    <WaitingText>{children}</WaitingText>
  </LoopAnimation>
);

const WaitingText = ({ children }: { children: string }) => (
  <Text variant="md" fontWeight="bold" textAlign="center" allowFontScaling={false} style={{ marginHorizontal: 50 }}>
    {children}
  </Text>
);
