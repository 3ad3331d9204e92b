import { type ComponentType, lazy, Suspense } from 'react';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';

/** An advertisement whose code can't be loaded stays away. */
const loadOrDoWithout = (load: () => Promise<ComponentType>) =>
  lazy(async () => ({ default: await load().catch(() => () => null) }));

const parts = {
  card: loadOrDoWithout(async () => (await import('./VovavCampaignCard')).VovavCampaignCard),
  popup: loadOrDoWithout(async () => (await import('./VovavCampaignPopup')).VovavCampaignPopup),
};

/** A part of the campaign for season tickets, while it runs. */
export function VovavCampaign({ part }: { part: keyof typeof parts }) {
  const isOn = useFeatureFlag('show-ruter-campaign-for-season-tickets');
  const Part = parts[part];
  return isOn ? (
    <Suspense fallback={null}>
      <Part />
    </Suspense>
  ) : null;
}
