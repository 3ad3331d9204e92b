import { useCallback, useRef } from 'react';
import { Linking } from 'react-native';
import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { useAppBecameActiveEffect } from '../../../core/lifecycle/appState';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { checkLocationPermission } from './locationPermission';
import type { locationSettingsWords } from './locationSettingsWords';

interface LocationSettingsDialogProps {
  isOpen: boolean;
  onClose: () => void;
  /** The texts, with what the position is used for here. */
  text: (key: keyof typeof locationSettingsWords | 'approve_position_for_device') => string;
}

/** Opens the phone's settings, where travellers can allow the position after they have refused it. */
export function LocationSettingsDialog({ isOpen, onClose, text }: LocationSettingsDialogProps) {
  const openAppSettings = useAppSettings();
  return (
    <DialogBoxWithTwoButtons
      isVisible={isOpen}
      onClose={onClose}
      header={text('action_needed')}
      text={text('approve_position_for_device')}
      primaryButtonText={text('settings')}
      onPrimaryButtonPressed={() => {
        onClose();
        openAppSettings();
      }}
      secondaryButtonText={text('settings_later')}
      onSecondaryButtonPressed={onClose}
    />
  );
}

/** Opens the app's page in the phone's settings. When the traveller returns, the permission is read again. */
function useAppSettings(): () => void {
  const isAway = useRef(false);
  useAppBecameActiveEffect(
    useCallback(() => {
      if (isAway.current) checkLocationPermission();
      isAway.current = false;
    }, []),
  );
  return () => {
    isAway.current = true;
    // A browser has no such page.
    Linking.openSettings?.().catch(doNothingAndReturnUndefined);
  };
}
