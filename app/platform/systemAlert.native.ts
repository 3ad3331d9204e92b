import { Alert } from 'react-native';
import type { SystemAlert } from './types';

/** Shows a question in the phone's own dialog. */
export const showSystemAlert = ({ title, message, yes, no, onYes, onNo }: SystemAlert): void =>
  Alert.alert(title, message, [
    { text: no, style: 'cancel', onPress: onNo },
    { text: yes, onPress: onYes },
  ]);
