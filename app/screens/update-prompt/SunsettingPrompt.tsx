import { ModalLayer } from '../../components/dialogs/ModalLayer';
import { SunsettingBottomDrawer } from './SunsettingBottomDrawer';
import { SunsettingFullScreen } from './SunsettingFullScreen';

interface SunsettingPromptProps {
  isRequired: boolean;
  isVisible: boolean;
  onCancelPressed: () => void;
  handleOpenStoreButtonPressed: () => void;
}

export const SunsettingPrompt = ({ isRequired, isVisible, onCancelPressed, ...store }: SunsettingPromptProps) =>
  isRequired ? (
    <ModalLayer
      isVisible={isVisible}
      enterFrom="bottom"
      backdropOpacity={0.5}
      useNativeDriver
      onBackdropPress={onCancelPressed}
      onBackButtonPress={onCancelPressed}
    >
      <SunsettingFullScreen {...store} />
    </ModalLayer>
  ) : (
    <SunsettingBottomDrawer isVisible={isVisible} onCancelPressed={onCancelPressed} {...store} />
  );
