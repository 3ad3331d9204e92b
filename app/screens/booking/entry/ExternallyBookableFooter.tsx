import { Column } from '../../../components/layout/Column';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Button } from '../../../design-system/Button';
import { LinkOutOutline24Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { links } from '../../../platform/links';
import type { Bookability } from '../../../travel/offers/Bookability';

const analyticsEvents = createAnalyticsEvents('TP_BUY_AT_TAVO_SE_CLICKED');
const SWEDISH_WEB_SHOP = 'tavo.se';

/** Links to the seller of a journey that this app doesn't sell. */
export function ExternallyBookableFooter({ bookability: { externalLink } }: { bookability: Bookability }) {
  const { spacing } = useTheme();
  const openSeller = () => {
    const url = externalLink?.url;
    if (!url?.startsWith('http')) return;
    if (url.includes(SWEDISH_WEB_SHOP)) analyticsEvents.TP_BUY_AT_TAVO_SE_CLICKED();
    links.open(url).catch(() => {});
  };
  return (
    <SafeAreaBox
      safeEdges={['bottom']}
      fallbackInsets={{ bottom: { fallback: spacing[3] } }}
      backgroundColor="darkTeal"
      paddingTop={3}
    >
      <Column paddingHorizontal={3}>
        <Button
          variant="primary"
          colorMode="dark"
          size="lg"
          rightIcon={<LinkOutOutline24Icon />}
          accessibilityLabel={externalLink?.description}
          accessibliityRole="link"
          onPress={openSeller}
        >
          {externalLink?.description}
        </Button>
      </Column>
    </SafeAreaBox>
  );
}
