/*
 * Shows toasts by action type and by variant, under a short text on their use. The screen keeps no
 * state and renders them in the page like other content, so they stay in place. The samples under
 * "Variants" leave out actionType and so show the toast's own default.
 */
import { Text } from '../../design-system/Text';
import { Toast } from '../../design-system/Toast';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

export const ToastScreen = () => (
  <OrbelScreenContainer>
    <GallerySection title="Usage">
      <Text variant="sm">
        A toast says in one line how something went. The screen that shows it also takes it away again.
      </Text>
    </GallerySection>
    <GallerySection title="Actions">
      <Toast variant="error" actionType="none">
        The trip could not be saved.
      </Toast>
      <Toast variant="info" actionType="close">
        Your train now leaves from platform 4.
      </Toast>
      <Toast variant="success" actionType="button" buttonText="Cancel">
        Your seats are reserved.
      </Toast>
    </GallerySection>
    <GallerySection title="Variants">
      {(['success', 'info', 'error'] as const).map((variant) => (
        <Toast key={variant} variant={variant}>
          {`Variant ${variant}`}
        </Toast>
      ))}
    </GallerySection>
  </OrbelScreenContainer>
);
