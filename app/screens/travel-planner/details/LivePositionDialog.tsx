import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { TRAIN_LIVE_POSITION_MODAL, useShowComponentWithKey } from '../../../core/storage/useShowComponentWithKey';
import { Box } from '../../../design-system/Box';
import { TogAIllustration } from '../../../images';
import { itineraryDetailsTexts as text } from './itineraryDetailsTexts';

interface LivePositionDialogProps {
  onShowMap: () => void;
  /** The screen that shows the dialog, for analytics. */
  origin?: string;
}

/** Says once that trains can be followed on the map. */
export function LivePositionDialog({ onShowMap, origin = 'travel search' }: LivePositionDialogProps) {
  const { shouldShowComponent = false, hideComponent } = useShowComponentWithKey(TRAIN_LIVE_POSITION_MODAL);
  const handleModalShowTrainPosition = async () => {
    remoteLogger.info(LogSource.DEVIATION, `Say yes to show train live position when ${origin}`);
    await hideComponent();
    onShowMap();
  };
  const handleHideModal = () => {
    remoteLogger.info(LogSource.DEVIATION, `Chose to close modal when ${origin}`);
    hideComponent();
  };
  return (
    <DialogBoxWithTwoButtons
      isVisible={shouldShowComponent}
      header={text('live_position_modal_header')}
      text={text('live_position_modal_text')}
      primaryButtonText={text('live_position_modal_yes_button')}
      onPrimaryButtonPressed={handleModalShowTrainPosition}
      secondaryButtonText={text('live_position_modal_no_button')}
      onSecondaryButtonPressed={handleHideModal}
      onClose={handleHideModal}
    >
      <Box marginTop={3}>
        <TogAIllustration width={150} />
      </Box>
    </DialogBoxWithTwoButtons>
  );
}
