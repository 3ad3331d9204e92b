import type { ReactNode } from 'react';
import { useBottomInset } from '../../../components/layout/useBottomInset';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { ArrowRightOutline24Icon, HistoryOutline24Icon, InformationOutline24Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { links } from '../../../platform/links';
import { stepfareTexts } from '../stepfareTexts';

interface StepfareOverviewFooterProps {
  showCompletedTrips: boolean;
  handleNavigateToTripList: () => void;
}

const analyticsEvents = createAnalyticsEvents('LADDERFARE_READ_MORE_AGREEMENT_OVERVIEW');

export function StepfareOverviewFooter({ showCompletedTrips, handleNavigateToTripList }: StepfareOverviewFooterProps) {
  const { spacing } = useTheme();
  const bottom = useBottomInset();
  const isSweden = useIsAppRegionSweden();
  const readMore = () => {
    links.open(stepfareTexts(isSweden ? 'read_more_link_sv' : 'read_more_link')).catch(doNothingAndReturnUndefined);
    analyticsEvents.LADDERFARE_READ_MORE_AGREEMENT_OVERVIEW();
  };
  return (
    <Box style={{ marginBottom: bottom || spacing[5] }}>
      {showCompletedTrips ? (
        <Row icon={<HistoryOutline24Icon />} end={<ArrowRightOutline24Icon />} onPress={handleNavigateToTripList}>
          {stepfareTexts('completed_trips')}
        </Row>
      ) : null}
      <Row icon={<InformationOutline24Icon />} onPress={readMore}>
        {stepfareTexts(isSweden ? 'read_more_on_web_sv' : 'read_more_on_web')}
      </Row>
    </Box>
  );
}

interface RowProps {
  icon: ReactNode;
  end?: ReactNode;
  onPress: () => void;
  children: string;
}

const Row = ({ icon, end, onPress, children }: RowProps) => (
  <PressArea accessibilityRole="button" accessibilityLabel={children} onPress={onPress} feedback="dim" radius="sm">
    <Box flexDirection="row" alignItems="center" gap={2} minHeight={48}>
      {icon}
      <Text variant="sm" fontWeight="bold" flex={1}>
        {children}
      </Text>
      {end}
    </Box>
  </PressArea>
);
