import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreenModalBasic } from '../../../components/dialogs/FullScreenModalBasic';
import { Column } from '../../../components/layout/Column';
import { Page } from '../../../components/layout/Page';
import { isNotchPhone } from '../../../core/device/device';
import { Button } from '../../../design-system/Button';
import { CloseButton } from '../../../design-system/CloseButton';
import { Heading } from '../../../design-system/Heading';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { stepfareTexts } from '../stepfareTexts';
import { StepfareTicketIllustrationLarge } from './StepfareTicketIllustrationLarge';

interface StepfareReadMoreModalProps {
  isVisible: boolean;
  onClose: () => void;
}

const PARAGRAPHS = [
  'read_more_modal_part_1',
  'read_more_modal_part_2',
  'read_more_modal_part_3',
  'read_more_modal_part_4',
] as const;

const FADE = 24;

/** Explains the product on a page of its own. */
export function StepfareReadMoreModal({ isVisible, onClose }: StepfareReadMoreModalProps) {
  const { colors, spacing } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <FullScreenModalBasic isVisible={isVisible} onClose={onClose}>
      <View style={{ flex: 1, marginTop: top }}>
        <Page padding={4} style={{ paddingVertical: FADE * 2 }}>
          <StepfareTicketIllustrationLarge width="50%" />
          <Heading variant="lg" fontWeight="bold" textAlign="center" marginVertical={3}>
            {stepfareTexts('ladderfare')}
          </Heading>
          {PARAGRAPHS.map((paragraph) => (
            <Text key={paragraph} variant="md" marginBottom={3}>
              {stepfareTexts(paragraph)}
            </Text>
          ))}
        </Page>
        <Fade edge={{ top: 0 }} colors={[colors.white, 'rgba(255,255,255,0)']} />
        <Fade edge={{ bottom: 0 }} colors={['rgba(255,255,255,0)', colors.white]} />
      </View>
      <Column paddingHorizontal={3} style={{ paddingBottom: bottom || spacing[3] }}>
        <Button variant="primary" size="lg" onPress={onClose}>
          {stepfareTexts('close')}
        </Button>
      </Column>
      <View style={{ position: 'absolute', right: 24, top: Math.max(isNotchPhone() ? 54 : 24, top) }}>
        <CloseButton size="sm" color="darkGrey" accessibilityLabel={stepfareTexts('close')} onPress={onClose} />
      </View>
    </FullScreenModalBasic>
  );
}

const Fade = ({ edge, colors }: { edge: { top: 0 } | { bottom: 0 }; colors: [string, string] }) => (
  <LinearGradient
    pointerEvents="none"
    colors={colors}
    style={{ position: 'absolute', left: 0, right: 0, height: FADE, ...edge }}
  />
);
