import { Button } from '../../../design-system/Button';
import { ArrowRightOutline30Icon } from '../../../design-system/icons';

interface HeaderButtonProps {
  onPress: () => void;
  isVisible: boolean;
  text: string;
}

/** A button that answers the question in the header. */
export const HeaderButton = ({ onPress, isVisible, text }: HeaderButtonProps) =>
  isVisible ? (
    <Button
      variant="primary"
      size="sm"
      alignSelf="flex-start"
      rightIcon={<ArrowRightOutline30Icon color="white" />}
      accessibilityLabel={text}
      onPress={onPress}
    >
      {text}
    </Button>
  ) : null;
