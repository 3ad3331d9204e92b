import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { EllipseBackground } from '../../../components/layout/EllipseBackground';
import { SIZES } from '../../../components/SIZES';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { HeadphonesOutline30Icon, LinkOutFill24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { links } from '../../../platform/links';
import { getLinkForVoiceOfNorway } from './getLinkForVoiceOfNorway';
import { voiceOfNorwayTexts as text } from './voiceOfNorwayTexts';

/** The brand colour of the audio guide's app. */
const RED = '#E83643';

const openGuide = () =>
  getLinkForVoiceOfNorway()
    .then(({ link }) => links.open(link))
    .catch(doNothingAndReturnUndefined);

/** Links to the audio guide, which is a separate app. */
export function VoiceOfNorwayDrawer({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <BottomDrawer isVisible={isVisible} onClose={onClose} contentStyle={{ paddingHorizontal: 0, backgroundColor: RED }}>
      <Box backgroundColor="white" flexShrink={1}>
        <Box alignItems="center" style={{ backgroundColor: RED, paddingVertical: Math.max(top, SIZES.SM) }}>
          <VoiceOfNorwayLogo />
        </Box>
        <EllipseBackground color={RED} />
        <Box backgroundColor="white" style={{ paddingHorizontal: SIZES.MD, paddingBottom: Math.max(bottom, SIZES.SM) }}>
          <Box style={{ marginBottom: SIZES.MD }}>
            <Heading variant="xl-display" fontWeight="bold" textAlign="center" marginTop={4} marginBottom={3}>
              {text('open_voice_of_norway_modal_button')}
            </Heading>
            <Text variant="sm" textAlign="center" marginBottom={2} marginHorizontal={5}>
              {text('voice_of_norway_description')}
            </Text>
          </Box>
          <Box style={{ marginHorizontal: SIZES.MD }}>
            <Button
              variant="primary"
              size="lg"
              marginBottom={2}
              rightIcon={<LinkOutFill24Icon color="white" />}
              onPress={openGuide}
            >
              {text('open_app')}
            </Button>
            <Button variant="tertiary" size="lg" marginBottom={2} onPress={onClose}>
              {text('close_app')}
            </Button>
          </Box>
        </Box>
      </Box>
    </BottomDrawer>
  );
}

const VoiceOfNorwayLogo = () => (
  <Box width={191} height={65} flexDirection="row" alignItems="center" justifyContent="center" gap={1}>
    <HeadphonesOutline30Icon color="white" />
    <Text variant="md" flexShrink={1} fontWeight="bold" color="white">
      Voice of Norway
    </Text>
  </Box>
);
