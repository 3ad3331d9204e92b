import { useAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { useState } from 'react';
import { Page } from '../../../components/layout/Page';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useUserProfile } from '../../../core/session/loginState';
import { Button } from '../../../design-system/Button';
import { Checkbox } from '../../../design-system/Checkbox';
import { Heading } from '../../../design-system/Heading';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { postFeedback } from '../../feedback/form/feedbackApi';
import { NavigationBarHeader } from '../../passengers/selector/NavigationBarHeader';
import { appSurveyData, numberOfAppSurveyQuestions } from './appSurveyData';
import { appSurveyTexts as text } from './appSurveyTexts';
import { setHasSignedUpForTesterProgram } from './closedAppSurvey';
import { packSurveyDataForFurtherAnalysis } from './packSurveyDataForFurtherAnalysis';
import { closeAppSurvey, getAppSurveyNavigationTitle } from './surveyNavigation';

/** Sends the answers. They are kept until that has succeeded. */
export function FinishedSurveyScreen() {
  const navigation = useNavigation();
  const [data, setData] = useAtom(appSurveyData);
  const [userProfile] = useUserProfile();
  const [mayContact, setMayContact] = useState(false);
  const [isTester, setIsTester] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const { isBusy, run } = useOneAtATime();
  const send = async () => {
    setHasFailed(false);
    try {
      await postFeedback(await packSurveyDataForFurtherAnalysis(data, userProfile, mayContact));
      if (isTester) setHasSignedUpForTesterProgram();
      setData(RESET);
      closeAppSurvey(navigation);
    } catch {
      setHasFailed(true);
    }
  };
  return (
    <Page
      isTopmost
      padding={4}
      gap={4}
      header={
        <NavigationBarHeader
          title={getAppSurveyNavigationTitle(numberOfAppSurveyQuestions - 1)}
          onClose={() => closeAppSurvey(navigation)}
        />
      }
    >
      <Heading variant="lg" fontWeight="bold">
        {text('thank_you_title')}
      </Heading>
      <Checkbox isChecked={mayContact} accessibilityLabel={text('agree_to_contact')} onChange={setMayContact}>
        <Text variant="sm">{text('agree_to_contact')}</Text>
      </Checkbox>
      <Checkbox isChecked={isTester} accessibilityLabel={text('sign_up_as_tester')} onChange={setIsTester}>
        <Text variant="sm">{text('sign_up_as_tester')}</Text>
      </Checkbox>
      {hasFailed ? <StaticAlert variant="error">{text('sending_failed')}</StaticAlert> : null}
      <Button variant="primary" size="lg" isLoading={isBusy} onPress={() => run(send)}>
        {text('send_answers')}
      </Button>
    </Page>
  );
}
