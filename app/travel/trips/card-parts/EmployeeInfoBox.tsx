import type { StyleProp, ViewStyle } from 'react-native';
import { MessageBoxType } from '../../../components/messages/MessageBoxType';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { ticketCardTexts } from './ticketCardTexts';

interface EmployeeInfoBoxProps {
  type?: MessageBoxType;
  style?: StyleProp<ViewStyle>;
}

/** Staff tickets are only valid on trains. */
export const EmployeeInfoBox = ({ type = MessageBoxType.INFOv2, style }: EmployeeInfoBoxProps) => (
  <StaticMessageBox
    type={type}
    markdown={ticketCardTexts('valid_only_on_trains')}
    style={[{ alignItems: 'center' }, style]}
  />
);
