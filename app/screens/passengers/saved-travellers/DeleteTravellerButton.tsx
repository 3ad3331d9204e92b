import { useState } from 'react';
import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { DeleteOutline24Icon } from '../../../design-system/icons';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { familyAndFriendsTexts as text } from './familyAndFriendsTexts';

interface DeleteTravellerButtonProps {
  name: string | undefined;
  isBusy: boolean;
  /** Resolves to whether there is a failure to show. */
  onDelete: () => Promise<boolean>;
}

/** Asks for confirmation. The dialog also shows a failure, so that the traveller can try again from there. */
export function DeleteTravellerButton({ name = '', isBusy, onDelete }: DeleteTravellerButtonProps) {
  const question = useDisclosure();
  const [hasFailed, setHasFailed] = useState(false);
  const label = `${text('delete')} ${name}`;
  const close = () => {
    question.onClose();
    setHasFailed(false);
  };
  return (
    <>
      <Button
        variant="tertiary"
        size="md"
        marginTop={4}
        style={{ alignSelf: 'flex-start' }}
        leftIcon={<DeleteOutline24Icon />}
        accessibilityLabel={label}
        onPress={question.onOpen}
      >
        {text('delete')}
      </Button>
      <DialogBoxWithTwoButtons
        isVisible={question.isOpen}
        onClose={close}
        header={label}
        text={`${text('do_you_wish_to_delete')} ${name} ${text('from_family_and_friends')}`}
        primaryButtonText={text('delete')}
        primaryButtonIsLoading={isBusy}
        onPrimaryButtonPressed={async () => setHasFailed(await onDelete())}
        secondaryButtonText={text('cancel')}
        secondaryButtonIsDisabled={isBusy}
        onSecondaryButtonPressed={close}
      >
        <Box accessibilityLiveRegion="polite" alignSelf="stretch">
          {hasFailed ? (
            <StaticAlert variant="error" heading={text('error_occured')} marginTop={3}>
              {text('failed_to_delete')}
            </StaticAlert>
          ) : null}
        </Box>
      </DialogBoxWithTwoButtons>
    </>
  );
}
