import { type ReactNode, useState } from 'react';
import { NothingToShow } from '../../../components/layout/NothingToShow';
import { Page } from '../../../components/layout/Page';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Badge } from '../../../design-system/Badge';
import { BaseCard } from '../../../design-system/BaseCard';
import { Box } from '../../../design-system/Box';
import { KronerOutline30Icon, LadderfareFill24Icon, TicketOutline30Icon } from '../../../design-system/icons';
import { Link } from '../../../design-system/Link';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { useRollingDiscountStatus } from '../../../travel/period-discounts/rollingDiscountState';
import type {
  RollingDiscountStatus,
  RollingDiscountType,
} from '../../../travel/period-discounts/rollingDiscountStatus';
import { StepfareTicketIllustrationLarge } from '../activation/StepfareTicketIllustrationLarge';
import { RollingDiscountProgressDots } from './RollingDiscountProgressDots';
import { rollingDiscountOverviewTexts } from './rollingDiscountOverviewTexts';
import { rollingDiscountTexts } from './rollingDiscountTexts';

/** The latest status, at first the one from the card. It changes as the last 30 days move on. */
function useNewestStatus(given: RollingDiscountStatus): RollingDiscountStatus {
  const { rollingDiscountStatus } = useRollingDiscountStatus(given.discountType as RollingDiscountType);
  const [newest, setNewest] = useState(given);
  if (rollingDiscountStatus && rollingDiscountStatus !== newest) setNewest(rollingDiscountStatus);
  return newest;
}

export function ReisOverviewScreen() {
  const { reisStatus } = useRouteParams<{ reisStatus: RollingDiscountStatus }>();
  return reisStatus ? <RollingDiscountOverviewScreen rollingDiscountStatus={reisStatus} /> : <NothingToShow />;
}

export function SkyssDiscountOverviewScreen() {
  const { skyssDiscountStatus } = useRouteParams<{ skyssDiscountStatus: RollingDiscountStatus }>();
  return skyssDiscountStatus ? (
    <RollingDiscountOverviewScreen rollingDiscountStatus={skyssDiscountStatus} />
  ) : (
    <NothingToShow />
  );
}

export function RollingDiscountOverviewScreen({
  rollingDiscountStatus: given,
}: {
  rollingDiscountStatus: RollingDiscountStatus;
}) {
  const rollingDiscountStatus = useNewestStatus(given);
  const type = rollingDiscountStatus.discountType as RollingDiscountType;
  return (
    <Page paddingVertical={4} paddingHorizontal={3} gap={4}>
      <RollingDiscountOverviewCardProgressBar
        rollingDiscountType={type}
        rollingDiscountStatus={rollingDiscountStatus}
      />
      <RollingDiscountOverviewCardStatus rollingDiscountType={type} rollingDiscountStatus={rollingDiscountStatus} />
      <RollingDiscountOverviewInfoBox rollingDiscountType={type} />
      <RollingDiscountOverviewFooter rollingDiscountType={type} />
    </Page>
  );
}

interface SectionProps {
  rollingDiscountType: RollingDiscountType;
}

interface StatusSectionProps extends SectionProps {
  rollingDiscountStatus: RollingDiscountStatus;
}

const RollingDiscountOverviewCardProgressBar = ({ rollingDiscountType, rollingDiscountStatus }: StatusSectionProps) => (
  <StaticCard colorScheme="blue">
    <Box flexDirection="row" alignItems="center" gap={1} paddingBottom={2}>
      <LadderfareFill24Icon color="ocean" />
      <Text variant="md" fontWeight="bold" flex={1}>
        {rollingDiscountOverviewTexts[rollingDiscountType]('your_discount')}
      </Text>
      <Badge colorScheme="white">{`-${rollingDiscountStatus.discountPercentage} %`}</Badge>
    </Box>
    <RollingDiscountProgressDots rollingDiscountStatus={rollingDiscountStatus} />
  </StaticCard>
);

function RollingDiscountOverviewCardStatus({ rollingDiscountType, rollingDiscountStatus }: StatusSectionProps) {
  const text = rollingDiscountOverviewTexts[rollingDiscountType];
  const { moneySpent, numberOfTrips } = rollingDiscountStatus;
  return (
    <Box gap={2}>
      <Text variant="sm">{rollingDiscountTexts('last_30_days')}</Text>
      <Box flexDirection="row" gap={2}>
        <Figure
          icon={<KronerOutline30Icon />}
          title={rollingDiscountTexts('you_have_spent')}
          value={rollingDiscountTexts('kr_with_count')(moneySpent)}
        />
        <Figure
          icon={<TicketOutline30Icon />}
          title={text('you_have_finished')}
          value={text('trips_with_count')(numberOfTrips)}
        />
      </Box>
    </Box>
  );
}

const Figure = ({ icon, title, value }: { icon: ReactNode; title: string; value: string }) => (
  <BaseCard flex={1} backgroundColor="lightGrey" borderColor="lightGrey" alignItems="center">
    {icon}
    <Text variant="sm" textAlign="center">
      {title}
    </Text>
    <Text variant="md" fontWeight="bold" textAlign="center">
      {value}
    </Text>
  </BaseCard>
);

const RollingDiscountOverviewInfoBox = ({ rollingDiscountType }: SectionProps) => (
  <Box flexDirection="row" alignItems="center" gap={2}>
    <Text variant="sm" flex={1}>
      {rollingDiscountOverviewTexts[rollingDiscountType]('overview_info_text')}
    </Text>
    <StepfareTicketIllustrationLarge width={89} />
  </Box>
);

const RollingDiscountOverviewFooter = ({ rollingDiscountType }: SectionProps) => (
  <Link variant="secondary" size="sm" href={rollingDiscountOverviewTexts[rollingDiscountType]('faq_url')}>
    {rollingDiscountOverviewTexts[rollingDiscountType]('read_more')}
  </Link>
);
