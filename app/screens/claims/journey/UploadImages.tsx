import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { useFocusWhenShown } from '../../../design-system/base/useFocusWhenShown';
import { uploadExpensesTexts as text } from './journeyTexts';

export const AREA_HEIGHT = 220;

interface UploadImagesProps {
  onUpload: () => void;
  /** Whether a photo is on its way. */
  isUploading: boolean;
  /** Whether this took the place of the last photo. */
  takesFocus: boolean;
}

/** Where the photos will be, while there are none. */
export const UploadImages = ({ onUpload, isUploading, takesFocus }: UploadImagesProps) => (
  <Box
    minHeight={AREA_HEIGHT}
    alignItems="center"
    justifyContent="center"
    borderWidth={1}
    borderStyle="dashed"
    borderColor="silver"
    borderRadius="sm"
  >
    <Button
      areaRef={useFocusWhenShown(undefined, takesFocus)}
      variant="secondary"
      size="sm"
      isLoading={isUploading}
      onPress={onUpload}
    >
      {text('add_image')}
    </Button>
  </Box>
);
