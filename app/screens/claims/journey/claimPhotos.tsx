import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import { useFocusWhenShown } from '../../../design-system/base/useFocusWhenShown';
import { Heading } from '../../../design-system/Heading';
import { DeleteOutline18Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Picture } from '../../../design-system/Picture';
import type { Photo } from '../../../platform/types';
import { useIsPastDoublePress } from '../useIsPastDoublePress';
import { uploadExpensesTexts as text } from './journeyTexts';

export const AREA_HEIGHT = 220;

interface UploadImagesProps {
  onUpload: () => void;
  isUploading: boolean;
  /** The focus moves here when this replaces the last photo. */
  takesFocus: boolean;
}

/** The button for the first photo. */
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

interface UploadedImagesProps {
  imageAssets: Photo[];
  onUpload: () => void;
  isUploading: boolean;
  /** `position` starts at 0. */
  onDeleteImage: (position: number) => void;
  /** The focus moves here when this replaces the button for the first photo. */
  takesFocus: boolean;
}

export function UploadedImages({ imageAssets, onUpload, isUploading, onDeleteImage, takesFocus }: UploadedImagesProps) {
  const { borderRadii } = useTheme();
  const count = imageAssets.length;
  // After a deletion the next photo moves up, and a double press must not delete it too.
  const takesPresses = useIsPastDoublePress(count);
  return (
    <Box minHeight={AREA_HEIGHT} backgroundColor="lightGrey" borderRadius="sm" padding={3} gap={3}>
      <Heading
        ref={useFocusWhenShown(undefined, takesFocus)}
        variant="md"
        fontWeight="bold"
        color="darkGrey"
        textAlign="center"
        accessibilityLiveRegion="polite"
      >
        {`${text('you_added')} ${count} ${text(count > 1 ? 'files' : 'file')}`}
      </Heading>
      {imageAssets.map(({ uri, fileName }, position) => (
        <Box
          // The same photo can be there twice.
          // biome-ignore lint/suspicious/noArrayIndexKey: the position is what tells two equal photos apart
          key={`${uri} ${position}`}
          gap={1}
          {...(position < count - 1 && { borderBottomWidth: 1, borderColor: 'silver', paddingBottom: 2 })}
        >
          <Box borderRadius="sm" {...getBoxShadow('sm')}>
            <Picture
              source={{ uri }}
              name={fileName}
              style={{ width: '100%', height: 170, borderRadius: borderRadii.sm }}
            />
          </Box>
          <Button
            variant="ghost"
            size="sm"
            leftIcon={<DeleteOutline18Icon />}
            onPress={() => onDeleteImage(position)}
            style={{ pointerEvents: takesPresses ? 'auto' : 'none' }}
            accessibilityLabel={`${text('delete_image')} ${position + 1}`}
          >
            {text('delete_image')}
          </Button>
        </Box>
      ))}
      <Box alignItems="center">
        <Button variant="tertiary" size="sm" isLoading={isUploading} onPress={onUpload}>
          {text('add_another_image')}
        </Button>
      </Box>
    </Box>
  );
}
