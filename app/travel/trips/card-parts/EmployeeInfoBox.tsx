import type { StyleProp, ViewStyle } from 'react-native';
import { MessageBoxType } from '../../../components/messages/MessageBoxType';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

const text = createTextWithBundle({
  valid_only_on_trains: { no: 'Kun gyldig på tog.', sv: 'Endast giltigt på tåg.', en: 'Valid only on trains.' },
});

interface EmployeeInfoBoxProps {
  type?: MessageBoxType;
  style?: StyleProp<ViewStyle>;
}

/** The railway's own people don't travel free by bus. */
export const EmployeeInfoBox = ({ type = MessageBoxType.INFOv2, style }: EmployeeInfoBoxProps) => (
  <StaticMessageBox type={type} markdown={text('valid_only_on_trains')} style={[{ alignItems: 'center' }, style]} />
);
