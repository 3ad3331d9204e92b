import { useState } from 'react';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Text } from '../../../design-system/Text';
import { photoLibrary } from '../../../platform/photoLibrary';
import { ClaimFrame, StepHead } from '../ClaimFrame';
import { useChangeClaim, useClaim } from '../claimRecord';
import { useShowError } from '../useShowError';
import { UploadedImages, UploadImages } from './claimPhotos';
import { uploadExpensesTexts as text } from './journeyTexts';

export function UploadExpensesScreen() {
  const navigation = useNavigation();
  const { uploadIsMandatory = false } = useRouteParams<{ uploadIsMandatory: boolean }>();
  const images = useClaim()?.images ?? [];
  const change = useChangeClaim();
  const { isPicking, pick } = useAddImages();
  const [hasPressed, setHasPressed] = useState(false);
  const canProceed = !uploadIsMandatory || images.length > 0;
  const add = () => {
    setHasPressed(true);
    return pick();
  };
  const remove = (position: number) => {
    setHasPressed(true);
    change((claim) => ({ images: claim.images?.filter((_, index) => index !== position) }));
  };
  return (
    <ClaimFrame
      button={{
        isDisabled: !canProceed,
        isLoading: isPicking, // otherwise the claim could be sent without the photo
        onPress: () => navigation.navigate(Route.DESCRIBE_SCREEN),
        children: text(canProceed ? 'proceed' : 'at_least_one'),
      }}
    >
      <StepHead
        step={3}
        heading={text(uploadIsMandatory ? 'page_title_mandatory' : 'page_title_non_mandatory')}
        explanation={text(uploadIsMandatory ? 'explanation_mandatory' : 'explanation_non_mandatory')}
      />
      <Text variant="sm" marginBottom={3}>
        {text('explanation_part2')}
      </Text>
      {images.length > 0 ? (
        <UploadedImages
          imageAssets={images}
          onUpload={add}
          isUploading={isPicking}
          onDeleteImage={remove}
          takesFocus={hasPressed}
        />
      ) : (
        <UploadImages onUpload={add} isUploading={isPicking} takesFocus={hasPressed} />
      )}
    </ClaimFrame>
  );
}

/** Opens the photo picker, one at a time. On iOS, photos may still be downloading after it has closed. */
function useAddImages() {
  const change = useChangeClaim();
  const showError = useShowError();
  const { isBusy, run } = useOneAtATime();
  const pick = async () => {
    try {
      const picked = await photoLibrary.pick();
      if (picked.length > 0) change(({ images = [] }) => ({ images: [...images, ...picked] }));
    } catch {
      showError(text('something_wrong'));
    }
  };
  return { isPicking: isBusy, pick: () => run(pick) };
}
