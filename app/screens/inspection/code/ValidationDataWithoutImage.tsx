import { View } from 'react-native';
import type { ValidationData } from '../../../travel/trips/ValidationData';
import { inspectionTexts } from '../inspectionTexts';
import { decodeBase64 } from './decodeBase64';
import { QrCode } from './QrCode';
import { useCodeSize } from './useCodeSize';

export function ValidationDataWithoutImage({ validationData: { qrCode = '' } }: { validationData: ValidationData }) {
  const size = useCodeSize();
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={inspectionTexts('qr_code')}
      style={{ paddingVertical: 36, alignItems: 'center' }}
    >
      <QrCode value={decodeBase64(qrCode)} size={size} isBinary />
    </View>
  );
}
