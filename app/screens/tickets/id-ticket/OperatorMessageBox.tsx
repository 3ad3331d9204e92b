import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { SIZES } from '../../../components/SIZES';

/** The operator's message about its ticket. Hidden without a message. */
export const OperatorMessageBox = ({ title, message }: { title: string; message?: string | undefined }) =>
  message ? (
    <StaticMessageBox
      type="INFOv2"
      title={title}
      markdown={message}
      style={{ borderWidth: 1, marginBottom: SIZES.SM }}
    />
  ) : null;
