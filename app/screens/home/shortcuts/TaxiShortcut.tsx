import { TaxiOutline24Icon } from '../../../design-system/icons';
import { ShortcutButton } from './ShortcutButton';
import { ShortcutTile } from './ShortcutTile';
import { shortcutTexts as text } from './shortcutTexts';

export const TaxiShortcut = ({ onPress }: { onPress: () => void }) => (
  <ShortcutButton
    onPress={onPress}
    title={text('taxi_entrance_title')}
    description={text('taxi_entrance_text')}
    icon={
      <ShortcutTile backgroundColor="blonde" borderRadius="xl">
        <TaxiOutline24Icon color="darkGrey" />
      </ShortcutTile>
    }
  />
);
