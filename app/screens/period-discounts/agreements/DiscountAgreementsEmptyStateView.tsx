import { EmptyScreen } from '../../../components/layout/EmptyScreen';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { Box } from '../../../design-system/Box';
import { ArrowDownOutline24Icon } from '../../../design-system/icons';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { TogAIllustration } from '../../../images/TogAIllustration';
import { discountAgreementsTexts as text } from './discountAgreementsTexts';

/** Explains how to get a discount, for travellers who have none. */
export function DiscountAgreementsEmptyStateView({ updated }: { updated: string }) {
  const hasSkyss = useFeatureFlag('use-entur-personalised-pricing');
  return (
    <EmptyScreen
      illustration={<TogAIllustration width="75%" />}
      heading={text('empty_state_title')}
      text={text(hasSkyss ? 'no_discount_agreements_including_skyss' : 'no_discount_agreements')}
    >
      <Box flexDirection="row" alignItems="center" gap={1}>
        <Text variant="sm" textAlign="center" flexShrink={1}>
          {text('drag_to_refresh')}
        </Text>
        <ArrowDownOutline24Icon />
      </Box>
      {updated ? <Text variant="xs">{`${text('last_updated')} ${updated}`}</Text> : null}
      <Box gap={2}>
        <Link variant="primary" size="sm" alignSelf="center" href={text('ladderfare_read_more_link')}>
          {text('ladderfare_read_more_text')}
        </Link>
        <Link variant="primary" size="sm" alignSelf="center" href={text('reis_read_more_link')}>
          {text('reis_read_more_text')}
        </Link>
        {hasSkyss ? (
          <Link variant="primary" size="sm" alignSelf="center" href={text('skyss_discount_read_more_link')}>
            {text('skyss_discount_read_more_text')}
          </Link>
        ) : null}
      </Box>
    </EmptyScreen>
  );
}
