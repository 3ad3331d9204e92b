import type { ReactNode } from 'react';
import { Column } from '../../components/layout/Column';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { FeedbackStackRoute } from '../../core/navigation/routes/FeedbackStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Button } from '../../design-system/Button';
import { Text } from '../../design-system/Text';
import { feedbackTexts } from './feedbackTexts';

const analyticsEvents = createAnalyticsEvents('FEEDBACK_HELP_AND_CONTACT_CLICKED');

interface CustomerServiceSectionProps {
  text: string;
  buttonSize: 'sm' | 'lg';
  /** Shown above the text. */
  children?: ReactNode;
}

/** Feedback gets no reply, so this leads to customer service for travellers who need one. */
export function CustomerServiceSection({ text, buttonSize, children }: CustomerServiceSectionProps) {
  const navigation = useNavigation();
  const openHelp = () => {
    analyticsEvents.FEEDBACK_HELP_AND_CONTACT_CLICKED();
    navigation.navigate(FeedbackStackRoute.HELP_AND_CONTACT);
  };
  return (
    <Column alignItems="center" gap={3} padding={3}>
      {children}
      <Text variant="sm" textAlign="center">
        {text}
      </Text>
      <Button variant="secondary" size={buttonSize} onPress={openHelp}>
        {feedbackTexts('navigate_to_help')}
      </Button>
    </Column>
  );
}
