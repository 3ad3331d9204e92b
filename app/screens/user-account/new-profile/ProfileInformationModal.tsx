import { DialogBox, useDisclosure } from '../../../components';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Link } from '../../../design-system';
import { links } from '../../../platform/links';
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
      <Link variant="secondary" size="sm" onPress={toggle}>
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
          isExternal
          marginTop={2}
          onPress={() => links.open(newProfileTexts('read_more_url')).catch(doNothingAndReturnUndefined)}
        >
          {newProfileTexts('read_more')}
        </Link>
      </DialogBox>
    </>
  );
}
