import { useEffect, useMemo, useState } from 'react';
import { SvgXml } from 'react-native-svg';
import { Modal } from '../../../components/dialogs/Modal';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import type { MobileToken } from '../../../platform/mobileTokenTypes';
import { tokenClient } from '../../../travel/trips/id-tickets/phoneToken';
import { renderAztec } from '../id-ticket/renderBarcode';

/** The token's signed inspection data as a code, created again each time it opens. */
export function SecureContainer({ token }: { token: MobileToken }) {
  const { isOpen, onOpen, onClose } = useDisclosure();
  const [container, setContainer] = useState<string>();
  useEffect(() => {
    if (!isOpen) return;
    let isWanted = true;
    tokenClient
      ?.encodeAsSecureContainer(token, [], ['ticketInspection'], false)
      .then((encoded) => isWanted && setContainer(encoded))
      .catch(() => {});
    return () => {
      isWanted = false;
      setContainer(undefined);
    };
  }, [isOpen, token]);
  const code = useMemo(() => container && renderAztec(container), [container]);
  return (
    <Box gap={2}>
      <Text variant="md" fontWeight="bold">
        Inspection
      </Text>
      <Button variant="primary" size="sm" onPress={onOpen}>
        Show secure container
      </Button>
      <Modal isVisible={isOpen} onRequestClose={onClose} modalStyle={{ marginHorizontal: 18 }}>
        <Box padding={3} gap={3} alignItems="center">
          <Text variant="md" fontWeight="bold">
            Secure container
          </Text>
          {code ? <SvgXml xml={code} width={250} height={250} /> : <Text variant="md">Loading...</Text>}
        </Box>
      </Modal>
    </Box>
  );
}
