import { DialogBox } from '../../../components/dialogs/DialogBox';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Link } from '../../../design-system/Link';
import { newProfileTexts } from './newProfileTexts';

/** A link to a dialog that explains what the details are used for. */
export function ProfileInformationModal({ onOpen }: { onOpen: () => void }) {
  const dialog = useDisclosure();
  const toggle = () => {
    if (dialog.isClosed) onOpen();
    dialog.onToggle();
  };
  return (
    <>
      <Link variant="secondary" size="sm" alignSelf="center" onPress={toggle}>
        {newProfileTexts('information')}
      </Link>
      <DialogBox
        isVisible={dialog.isOpen}
        onClose={dialog.onClose}
        header={newProfileTexts('information_headline')}
        text={newProfileTexts('information_summary')}
      >
        <Link
          variant="primary"
          size="md"
          alignSelf="center"
          isExternal
          marginTop={2}
          href={newProfileTexts('read_more_url')}
        >
          {newProfileTexts('read_more')}
        </Link>
      </DialogBox>
    </>
  );
}
