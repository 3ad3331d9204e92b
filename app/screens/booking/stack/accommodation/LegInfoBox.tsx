import { ExpandableAlert } from '../../../../design-system/ExpandableAlert';
import { Stack } from '../../../../design-system/Stack';
import { StaticAlert } from '../../../../design-system/StaticAlert';
import { LegMessageType, type LegMetadata } from '../../../../travel/offers/LegInGroup';

const VARIANTS = {
  [LegMessageType.INFO]: 'info',
  [LegMessageType.IMPORTANT]: 'warning',
  [LegMessageType.CRITICAL]: 'error',
} as const;

/** Notices for travellers on one leg, shown above the choice of accommodation. */
export function LegInfoBox({ legMetadata: { infoMessages = [] } }: { legMetadata: LegMetadata }) {
  if (infoMessages.length === 0) return null;
  return (
    <Stack spacing={2} marginBottom={3}>
      {infoMessages.map(({ content, title, messageType }) =>
        title ? (
          <ExpandableAlert key={title + content} variant={VARIANTS[messageType]} heading={title}>
            {content}
          </ExpandableAlert>
        ) : (
          <StaticAlert key={content} variant={VARIANTS[messageType]}>
            {content}
          </StaticAlert>
        ),
      )}
    </Stack>
  );
}
