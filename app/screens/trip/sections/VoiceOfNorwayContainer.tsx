import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Button } from '../../../design-system/Button';
import { HeadphonesOutline30Icon } from '../../../design-system/icons';
import { VoiceOfNorwayDrawer } from './VoiceOfNorwayDrawer';
import { voiceOfNorwayTexts as text } from './voiceOfNorwayTexts';

/** Opens the drawer for an audio guide that was bought with the trip. */
export function VoiceOfNorwayContainer() {
  const drawer = useDisclosure();
  return (
    <>
      <Button
        variant="secondary"
        size="md"
        marginTop={2}
        paddingHorizontal={1}
        leftIcon={<HeadphonesOutline30Icon marginRight={1.5} />}
        onPress={drawer.onOpen}
      >
        {text('open_voice_of_norway_modal_button')}
      </Button>
      <VoiceOfNorwayDrawer isVisible={drawer.isOpen} onClose={drawer.onClose} />
    </>
  );
}
