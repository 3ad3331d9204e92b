import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { CanopyOutline24Icon } from '../../../design-system/icons';
import { ShortcutButton } from './ShortcutButton';
import { ShortcutTile } from './ShortcutTile';
import { shortcutTexts as text } from './shortcutTexts';

export function LoyaltyProgramShortcut({ onPress }: { onPress: () => void }) {
  const isInSweden = useIsAppRegionSweden();
  return (
    <ShortcutButton
      onPress={onPress}
      title={text('loyalty_program_entrance_title')}
      description={text(
        isInSweden ? 'loyalty_program_entrance_description_sv' : 'loyalty_program_entrance_description',
      )}
      icon={
        <ShortcutTile backgroundColor="mint" borderRadius="lg">
          <CanopyOutline24Icon color="darkGrey" />
        </ShortcutTile>
      }
    />
  );
}
