import { lazyPart } from '../../../components/lazyPart';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';

const parts = {
  card: lazyPart(async () => (await import('./VovavCampaignCard')).VovavCampaignCard),
  popup: lazyPart(async () => (await import('./VovavCampaignPopup')).VovavCampaignPopup),
};

/** A part of the campaign for season tickets, while it runs. */
export function VovavCampaign({ part }: { part: keyof typeof parts }) {
  const isOn = useFeatureFlag('show-ruter-campaign-for-season-tickets');
  const Part = parts[part];
  return isOn ? <Part /> : null;
}
