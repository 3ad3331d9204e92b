import type { ReactNode } from 'react';
import { contentWidth } from '../../../components/layout/contentWidth';
import { KeyboardSafeScrollView } from '../../../components/layout/KeyboardSafeScrollView';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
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
  /** Comes before the next page. */
  onNext?: () => void;
  children: ReactNode;
}

/** The frame of every question. */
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
    <SafeAreaBox safeEdges={['top', 'bottom']} flex={1} backgroundColor="white">
      <NavigationBarHeader
        title={getAppSurveyNavigationTitle(pageId)}
        hideBackButton={pageId === 0}
        onClose={() => closeAppSurvey(navigation)}
      />
      <KeyboardSafeScrollView style={[contentWidth, { padding: 24, paddingBottom: 34, gap: 16 }]}>
        <Heading variant="lg" fontWeight="bold">
          {title}
        </Heading>
        {subtitle ? <Text variant="sm">{subtitle}</Text> : null}
        {children}
        <Button variant={isPrimary ? 'primary' : 'secondary'} size="lg" isDisabled={isDisabled} onPress={goOn}>
          {buttonText}
        </Button>
      </KeyboardSafeScrollView>
    </SafeAreaBox>
  );
}
