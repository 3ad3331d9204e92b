import { useWindowDimensions } from 'react-native';
import { Column } from '../../components/layout/Column';
import { EllipseBackground } from '../../components/layout/EllipseBackground';
import { Page } from '../../components/layout/Page';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { FeedbackStackRoute } from '../../core/navigation/routes/FeedbackStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { useScreenData } from '../../core/remoteData/useScreenData';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { useTheme } from '../../design-system/OrbelProvider';
import { StaticAlert } from '../../design-system/StaticAlert';
import { Text } from '../../design-system/Text';
import { CustomerServiceSection } from './CustomerServiceSection';
import { ConductorIllustration, StationIllustration } from './feedbackIllustrations';
import {
  getInlineDescriptionForFeedbackType,
  getShortDescriptionForFeedbackType,
  feedbackTexts as text,
} from './feedbackTexts';
import { FeedbackOriginId } from './form/FeedbackOriginId';
import { getFeedback } from './form/feedbackApi';
import type { FeedbackMetaData } from './form/navigateToFeedbackStack';

const analyticsEvents = createAnalyticsEvents('FEEDBACK_APP_FEEDBACK_CLICKED');

interface GiveFeedbackParams {
  originId: FeedbackOriginId;
  metaData?: FeedbackMetaData;
}

/** Lets travellers choose between giving feedback and contacting customer service. */
export function GiveFeedbackScreen() {
  const { originId = FeedbackOriginId.DEFAULT, metaData } = useRouteParams<GiveFeedbackParams>();
  const navigation = useNavigation();
  const { colors } = useTheme();
  const { height } = useWindowDimensions();
  const [form] = useScreenData(() => getFeedback(originId));
  const openForm = () => {
    if (form.type !== 'success') return;
    analyticsEvents.FEEDBACK_APP_FEEDBACK_CLICKED();
    navigation.navigate(FeedbackStackRoute.WRITE_FEEDBACK_SCREEN, {
      originId,
      metaData,
      getFeedbackResponse: form.body,
    });
  };
  return (
    <Page isFullWidth>
      <Box backgroundColor="seaMist" justifyContent="center" minHeight={height * 0.4}>
        <Column alignItems="center" gap={3} padding={3}>
          <StationIllustration width={150} />
          <Text variant="sm" textAlign="center">
            {text('feedback_text')(getInlineDescriptionForFeedbackType(originId))}
          </Text>
          {form.type === 'error' ? <StaticAlert variant="error">{text('get_feedback_error')}</StaticAlert> : null}
          <Button
            variant="primary"
            size="sm"
            isDisabled={form.type !== 'success'}
            isLoading={form.type === 'loading'}
            onPress={openForm}
          >
            {text('give_app_feedback')(getShortDescriptionForFeedbackType(originId))}
          </Button>
        </Column>
      </Box>
      <EllipseBackground color={colors.seaMist} />
      <CustomerServiceSection text={text('customer_service_text')} buttonSize="sm">
        <ConductorIllustration width={70} />
      </CustomerServiceSection>
    </Page>
  );
}
