import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { buildSettings } from '../../../platform/buildSettings';
import { links } from '../../../platform/links';
import { PresentIcon } from './PresentIcon';
import { ShortcutButton } from './ShortcutButton';
import { shortcutTexts as text } from './shortcutTexts';

const openCalendar = () =>
  void links.open(`${buildSettings.TAVO_NO_URL}/kampanje/julekalender`).catch(doNothingAndReturnUndefined);

export const ChristmasCalendarShortcut = () => (
  <ShortcutButton
    onPress={openCalendar}
    title={text('christmas_calendar_settings')}
    description={text('christmas_calendar_description')}
    icon={<PresentIcon />}
  />
);
