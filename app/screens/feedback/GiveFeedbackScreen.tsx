import { ScrollView, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EllipseBackground } from '../../components/layout/EllipseBackground';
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

/** Parts those who want to tell something from those who need an answer. */
export function GiveFeedbackScreen() {
  const { originId = FeedbackOriginId.DEFAULT, metaData } = useRouteParams<GiveFeedbackParams>();
  const navigation = useNavigation();
  const { colors } = useTheme();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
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
    <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom }}>
      <Box
        backgroundColor="seaMist"
        alignItems="center"
        justifyContent="center"
        gap={3}
        padding={3}
        minHeight={height * 0.4}
      >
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
      </Box>
      <EllipseBackground color={colors.seaMist} />
      <CustomerServiceSection text={text('customer_service_text')} buttonSize="sm">
        <ConductorIllustration width={70} />
      </CustomerServiceSection>
    </ScrollView>
  );
}
