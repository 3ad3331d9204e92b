import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Button } from '../../../design-system/Button';
import { InformationOutline24Icon } from '../../../design-system/icons';
import { PassengerInformationModal, type PassengerInformationModalProps } from './PassengerInformationModal';

interface PassengerInformationButtonProps extends Omit<PassengerInformationModalProps, 'isVisible' | 'onClose'> {
  children: string;
  onPress?: () => void;
}

export function PassengerInformationButton({ children, onPress, ...information }: PassengerInformationButtonProps) {
  const { isOpen, onOpen, onClose } = useDisclosure();
  return (
    <>
      <Button
        variant="tertiary"
        size="sm"
        alignSelf="flex-start"
        leftIcon={<InformationOutline24Icon />}
        onPress={() => {
          onOpen();
          onPress?.();
        }}
      >
        {children}
      </Button>
      <PassengerInformationModal isVisible={isOpen} onClose={onClose} {...information} />
    </>
  );
}
