import moment from 'moment-timezone';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FallbackBoundary } from '../../../components/FallbackBoundary';
import { Button } from '../../../design-system/Button';
import { PictureOutline24Icon, QrOutline24Icon } from '../../../design-system/icons';
import { Picture } from '../../../design-system/Picture';
import type { TicketValidation } from '../../../travel/trips/trip';
import { isExpired } from '../../../travel/trips/tripTimes';
import type { ValidationData } from '../../../travel/trips/ValidationData';
import { inspectionEvents } from '../inspectionEvents';
import { inspectionTexts } from '../inspectionTexts';
import { AnimatedBackground } from '../ticketAnimations';
import { decodeBase64 } from './decodeBase64';
import { QrCode } from './QrCode';
import { useCodeSize } from './useCodeSize';
import { ValidFrom } from './ValidFrom';

interface ValidationDataWithImageProps {
  validationData: ValidationData;
  ticketValidation: TicketValidation;
  isActive: boolean;
  qrCodeIsVisible: boolean;
  setQrCodeIsVisible: (isVisible: boolean) => void;
}

const toPng = (base64: string) => ({ uri: `data:image/png;base64,${base64}` });

/** Today's picture, or the code on request. If one can't be drawn, the other replaces it. */
export function ValidationDataWithImage({
  qrCodeIsVisible,
  setQrCodeIsVisible,
  ...props
}: ValidationDataWithImageProps) {
  const size = useCodeSize();
  const { validationData } = props;
  const { validationImage, qrCode, qrCodeImage } = validationData;
  const [failedPicture, setFailedPicture] = useState<string>();
  const hasPicture = failedPicture !== validationImage;
  const picture = <DayPicture {...props} size={size} onError={() => setFailedPicture(validationImage)} />;
  const toggle = () => {
    inspectionEvents.INSPECTION_TOGGLE_QR_WITH_BUTTON();
    setQrCodeIsVisible(!qrCodeIsVisible);
  };
  return (
    <View style={{ alignItems: 'center' }}>
      {qrCodeIsVisible || !hasPicture ? (
        <FallbackBoundary value={validationData} fallback={hasPicture ? picture : <NothingToShow />}>
          <Code {...props} size={size} />
        </FallbackBoundary>
      ) : (
        picture
      )}
      {hasPicture && (qrCode || qrCodeImage) ? (
        <Button
          variant="tertiary"
          size="xs"
          marginTop={2}
          style={{ minWidth: size }}
          leftIcon={qrCodeIsVisible ? <PictureOutline24Icon /> : <QrOutline24Icon />}
          accessibilityLabel={
            qrCodeIsVisible
              ? inspectionTexts('show_picture_of_the_day')
              : `${inspectionTexts('qr_code')}. ${inspectionTexts('show_qr_code')}`
          }
          onPress={toggle}
        >
          {inspectionTexts(qrCodeIsVisible ? 'picture_of_the_day' : 'qr_code')}
        </Button>
      ) : null}
    </View>
  );
}

/** Throws, so that the error boundary of the card shows its fallback. */
function NothingToShow(): never {
  throw new Error('Neither the picture nor the code can be drawn');
}

type Shown = Pick<ValidationDataWithImageProps, 'isActive' | 'ticketValidation' | 'validationData'> & { size: number };

function Code({ validationData: { qrCode = '', qrCodeImage }, size }: Shown) {
  const [failedImage, setFailedImage] = useState<string>();
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={inspectionTexts('qr_code')}
      style={{ width: size, height: size }}
    >
      {qrCodeImage && qrCodeImage !== failedImage ? (
        <Picture
          source={toPng(decodeBase64(qrCodeImage))}
          onError={() => setFailedImage(qrCodeImage)}
          style={{ width: size, height: size }}
        />
      ) : (
        <QrCode value={qrCode} size={size} />
      )}
    </View>
  );
}

function DayPicture({
  validationData,
  ticketValidation: { validFrom, validTo },
  isActive,
  size,
  onError,
}: Shown & { onError: () => void }) {
  const { validationImage = '', validationImageColor, validationImageSpeed } = validationData;
  return (
    <View style={{ width: size, height: size }}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={inspectionTexts('picture_of_the_day')}
        style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }]}
      >
        {isActive ? <AnimatedBackground backgroundColor={validationImageColor} speed={validationImageSpeed} /> : null}
        <Picture
          source={toPng(validationImage)}
          onError={onError}
          resizeMode="contain"
          style={{ width: '90%', height: '90%' }}
        />
      </View>
      {!isActive && !isExpired(moment(validTo)) ? <ValidFrom validFrom={validFrom} /> : null}
    </View>
  );
}
