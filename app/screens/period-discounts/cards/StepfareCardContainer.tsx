import { Suspense } from 'react';
import { View } from 'react-native';
import { colors } from '../../../components/colors';
import { PulsatingCircle } from '../../../components/motion/PulsatingCircle';
import { PulsatingRectangle } from '../../../components/motion/PulsatingRectangle';
import { SIZES } from '../../../components/SIZES';
import { StepfareCards } from './StepfareCards';

/** The cards, or their outline while anything in them is on its way. */
export const StepfareCardContainer = ({ fromHomeScreen }: { fromHomeScreen: boolean }) => (
  <Suspense fallback={<SkeletonCard />}>
    <StepfareCards fromHomeScreen={fromHomeScreen} />
  </Suspense>
);

const { XS, SM, MD, LG } = SIZES;
const row = { flexDirection: 'row', justifyContent: 'space-between' } as const;

const SkeletonCard = () => (
  <View
    style={{
      padding: MD,
      borderWidth: 1,
      borderColor: colors.blueGrey20,
      borderRadius: MD,
      backgroundColor: colors.white,
    }}
  >
    <View style={row}>
      <PulsatingCircle style={{ marginRight: XS }} />
      <PulsatingRectangle height={LG} width="40%" />
      <PulsatingRectangle height={LG} width="20%" />
    </View>
    <View style={[row, { marginTop: SM, marginBottom: XS }]}>
      <PulsatingRectangle height={XS} width="20%" />
      <PulsatingRectangle height={XS} width="30%" />
    </View>
    <PulsatingRectangle height={XS} />
    <View style={[row, { marginTop: XS }]}>
      {[1, 2, 3, 4].map((level) => (
        <PulsatingRectangle key={level} height={XS} width="10%" />
      ))}
    </View>
    <View style={[row, { marginTop: XS }]}>
      <PulsatingRectangle height={XS} width="60%" />
    </View>
    <View style={{ alignItems: 'center', marginTop: XS }}>
      <PulsatingRectangle height={MD} width="80%" />
    </View>
  </View>
);
