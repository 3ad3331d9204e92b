import { useState } from 'react';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { useHasLargeText } from '../../design-system/base/useTextGrowth';
import { CloseButton } from '../../design-system/CloseButton';
import { Text } from '../../design-system/Text';
import { ErrorIllustration } from '../../images/resultIllustrations';
import { contentWidth } from '../layout/contentWidth';
import { useIsLandscape } from '../layout/useOrientation';
import { txt } from './alertTexts';
import { DialogBody } from './DialogBody';
import { Modal } from './Modal';
import { useAlertState } from './useAlertState';

/** The app's error dialog. `useAlertState` shows it above everything else. */
export function Alert() {
  const { alertState, setAlertState } = useAlertState();
  const isLandscape = useIsLandscape();
  const hasPicture = !useHasLargeText() || !isLandscape; // otherwise the text needs all the space
  const [lastAlert, setLastAlert] = useState(alertState); // keeps the text while the dialog fades out
  if (alertState && alertState !== lastAlert) setLastAlert(alertState);

  const close = () => {
    setAlertState(null); // first, so that `onClose` may show the next alert
    alertState?.onClose?.();
  };

  return (
    <Modal isVisible={alertState !== null} onRequestClose={close} contentStyle={contentWidth}>
      <Box padding={3} flexShrink={1}>
        <Box alignItems="flex-end">
          <CloseButton size="sm" color="darkGrey" onPress={close} />
        </Box>
        <DialogBody>
          <Box alignItems="center">
            {hasPicture ? <ErrorIllustration width={isLandscape ? 72 : '36%'} /> : null}
            <Text
              variant="lg"
              fontWeight="bold"
              textAlign="center"
              marginTop={hasPicture ? 3 : 0}
              accessibilityRole="header"
              accessibilityLiveRegion="polite"
            >
              {lastAlert?.title ?? txt('error_message')}
            </Text>
            {lastAlert?.message ? (
              <Text variant="sm" textAlign="center" marginTop={1}>
                {lastAlert.message}
              </Text>
            ) : null}
          </Box>
        </DialogBody>
        <Button variant="primary" size="lg" marginTop={4} onPress={close}>
          {txt('ok')}
        </Button>
      </Box>
    </Modal>
  );
}
