import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { buildSettings } from '../../../platform/buildSettings';
import { links } from '../../../platform/links';
import { EntranceWidePressableCard } from '../entrances/EntranceWidePressableCard';
import { TimeColorIcon } from '../entrances/TimeColorIcon';
import { searchAndBuyTexts } from '../searchAndBuyTexts';

const analyticsEvents = createAnalyticsEvents('SB_DEPARTURES_AND_ARRIVALS_BUTTON_SE');
const STOCKHOLM = '/trafikinformation/tag/?Station=Stockholm%20C&ArrDep=departure';

export const DeparturesAndArrivalsButtonSweden = () => (
  <EntranceWidePressableCard
    icon={<TimeColorIcon />}
    subtitle={searchAndBuyTexts('departures_and_arrivals_description_sweden')}
    marginBottom={2}
    onPress={() => {
      links.open(`${buildSettings.TRAFIKVERKET_URL}${STOCKHOLM}`).catch(doNothingAndReturnUndefined);
      analyticsEvents.SB_DEPARTURES_AND_ARRIVALS_BUTTON_SE();
    }}
  >
    {searchAndBuyTexts('departures_and_arrivals')}
  </EntranceWidePressableCard>
);
