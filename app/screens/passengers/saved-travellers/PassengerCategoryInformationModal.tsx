import { FullScreenModal } from '../../../components/dialogs/FullScreenModal';
import { Box } from '../../../design-system/Box';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { familyAndFriendsTexts as text } from './familyAndFriendsTexts';

interface PassengerCategoryInformationModalProps {
  isVisible: boolean;
  onClose: () => void;
}

export const PassengerCategoryInformationModal = ({ isVisible, onClose }: PassengerCategoryInformationModalProps) => (
  <FullScreenModal isVisible={isVisible} onClose={onClose} buttonText={text('close')} onButtonPressed={onClose}>
    <Section headline={text('children_info_header')} description={text('children_info')} />
    <Section headline="Student" description={text('student_info')} />
    <Section headline={text('senior_info_header')} description={text('senior_info')} />
    <Section headline={text('military_info_header')} description={text('military_info')} />
    <Box gap={2} alignItems="flex-start">
      <Link variant="primary" size="sm" href={text('discount_conditions_train_url')}>
        {text('discount_conditions_train')}
      </Link>
      <Link variant="primary" size="sm" href={text('discount_conditions_bus_url')}>
        {text('discount_conditions_bus')}
      </Link>
    </Box>
  </FullScreenModal>
);

const Section = ({ headline, description }: { headline: string; description: string }) => (
  <Box marginBottom={4}>
    <Text variant="md" fontWeight="bold" accessibilityRole="header">
      {headline}
    </Text>
    <Text variant="sm" marginTop={0.5}>
      {description}
    </Text>
  </Box>
);
