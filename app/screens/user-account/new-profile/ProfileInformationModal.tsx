import { DialogBox } from '../../../components/dialogs/DialogBox';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Box } from '../../../design-system/Box';
import { Link } from '../../../design-system/Link';
import { newProfileTexts } from './newProfileTexts';

/** A link that tells in a dialog what the details are for. */
export function ProfileInformationModal({ onOpen }: { onOpen: () => void }) {
  const dialog = useDisclosure();
  const toggle = () => {
    if (dialog.isClosed) onOpen();
    dialog.onToggle();
  };
  return (
    <>
      <Box flexDirection="row" justifyContent="center">
        <Link variant="secondary" size="sm" onPress={toggle}>
          {newProfileTexts('information')}
        </Link>
      </Box>
      <DialogBox
        isVisible={dialog.isOpen}
        onClose={dialog.onClose}
        header={newProfileTexts('information_headline')}
        text={newProfileTexts('information_summary')}
      >
        <Link variant="primary" size="md" isExternal marginTop={2} href={newProfileTexts('read_more_url')}>
          {newProfileTexts('read_more')}
        </Link>
      </DialogBox>
    </>
  );
}
