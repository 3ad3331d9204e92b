import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { getBackgroundColorFromMessageBoxType, MessageBoxType } from '../../components/messages/MessageBoxType';
import { type TransferMessage as TransferMessageRecord, TransferMessagSeverity } from '../legs/TransferMessage';
import { ExpandableMessageBox } from './ExpandableMessageBox';
import { useSetHighlighted } from './HighlightedItineraryItemsContextProvider';
import { showChangeDepartureAtom } from './showChangeDepartureAtom';

export const getMessageBoxTypeFromTransferMessageSeverity = (severity: string): MessageBoxType =>
  severity === TransferMessagSeverity.WARN ? MessageBoxType.SHORT_TRANSFER_NOTICE : MessageBoxType.INFO;

/** A message about a change of vehicles. While it is open, the button for another departure is highlighted. */
export function TransferMessageBox({ transferMessage }: { transferMessage: TransferMessageRecord }) {
  const setShowChangeDeparture = useSetAtom(showChangeDepartureAtom);
  const setHighlighted = useSetHighlighted();
  useEffect(() => setShowChangeDeparture(false), [setShowChangeDeparture]);

  const type = getMessageBoxTypeFromTransferMessageSeverity(transferMessage.severity);
  const toggle = (isExpanded: boolean) => {
    setShowChangeDeparture((isShown) => !isShown);
    setHighlighted({
      changeDeparture: isExpanded
        ? { type: 'hightlighted', color: getBackgroundColorFromMessageBoxType(type) }
        : { type: 'not-highlighted' },
    });
  };
  return (
    <ExpandableMessageBox
      type={type}
      title={transferMessage.titleMarkdown}
      markdown={transferMessage.descriptionMarkdown}
      style={{ width: '100%' }}
      onToggleIsExpanded={toggle}
    />
  );
}
