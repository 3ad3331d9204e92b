import { Picture } from '../../design-system/Picture';
import { images } from '../../images';
import { commonButtonTexts } from './commonButtonTexts';
import { FloatingButton } from './FloatingButton';

export const CancelButtonCircular = ({ onPress }: { onPress: () => void }) => (
  <FloatingButton
    onPress={onPress}
    accessibilityLabel={commonButtonTexts('close_button')}
    style={{ borderRadius: 20 }}
    icon={<Picture source={images.closeLightBackground} resizeMode="contain" style={{ flex: 1, width: 40 }} />}
  />
);
