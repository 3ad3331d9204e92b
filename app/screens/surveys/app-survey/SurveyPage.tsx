import type { ReactNode } from 'react';
import { Page } from '../../../components/layout/Page';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { NavigationBarHeader } from '../../passengers/selector/NavigationBarHeader';
import { closeAppSurvey, getAppSurveyNavigationTitle, nextQuestionNavigation } from './surveyNavigation';

interface SurveyPageProps {
  pageId: number;
  title: string;
  subtitle?: string;
  buttonText: string;
  isPrimary?: boolean;
  isDisabled: boolean;
  /** Called before the next page opens. */
  onNext?: () => void;
  children: ReactNode;
}

/** The frame of each question. */
export function SurveyPage({
  pageId,
  title,
  subtitle,
  buttonText,
  isPrimary = false,
  isDisabled,
  onNext,
  children,
}: SurveyPageProps) {
  const navigation = useNavigation();
  const goOn = () => {
    onNext?.();
    nextQuestionNavigation(navigation, pageId);
  };
  return (
    <Page
      isTopmost
      padding={4}
      paddingBottom={5}
      gap={3}
      header={
        <NavigationBarHeader
          title={getAppSurveyNavigationTitle(pageId)}
          hideBackButton={pageId === 0}
          onClose={() => closeAppSurvey(navigation)}
        />
      }
    >
      <Heading variant="lg" fontWeight="bold">
        {title}
      </Heading>
      {subtitle ? <Text variant="sm">{subtitle}</Text> : null}
      {children}
      <Button variant={isPrimary ? 'primary' : 'secondary'} size="lg" isDisabled={isDisabled} onPress={goOn}>
        {buttonText}
      </Button>
    </Page>
  );
}
