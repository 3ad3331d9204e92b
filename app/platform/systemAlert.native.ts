import { Alert } from 'react-native';
import type { SystemAlert } from './types';

/** The phone's own dialog with a question. */
export const showSystemAlert = ({ title, message, yes, no, onYes, onNo }: SystemAlert): void =>
  Alert.alert(title, message, [
    { text: no, style: 'cancel', onPress: onNo },
    { text: yes, onPress: onYes },
  ]);
