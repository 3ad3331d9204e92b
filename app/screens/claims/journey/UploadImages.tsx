import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { uploadExpensesTexts as text } from './journeyTexts';

export const AREA_HEIGHT = 220;

/** Where the photos will be, while there are none. */
export const UploadImages = ({ onUpload }: { onUpload: () => void }) => (
  <Box
    minHeight={AREA_HEIGHT}
    alignItems="center"
    justifyContent="center"
    borderWidth={1}
    borderStyle="dashed"
    borderColor="silver"
    borderRadius="sm"
  >
    <Button variant="secondary" size="sm" onPress={onUpload}>
      {text('add_image')}
    </Button>
  </Box>
);
