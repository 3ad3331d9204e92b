import { useAtom } from 'jotai';
import { Badge } from '../../../../design-system/Badge';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { PositionOnMapOutline18Icon } from '../../../../design-system/icons';
import type { BoughtLeg } from '../../../../travel/trips/boughtLeg';
import { PlatformDetailsDrawer } from './PlatformDetailsDrawer';
import { platformMarkingTexts } from './platformMarkingTexts';
import { showNewBadgeOnPlatformButton } from './showNewBadgeOnPlatformButton';
import { usePlatformDetailsDrawer } from './usePlatformDetailsDrawer';
import { usePlatformMarking } from './usePlatformMarking';

/** Hidden if the position of the traveller's wagon is unknown. */
export function PlatformButton({ leg }: { leg: BoughtLeg }) {
  const data = usePlatformMarking(leg);
  const { isPlatformDrawerOpen, onPlatformDrawerOpen, onPlatformDrawerClose } = usePlatformDetailsDrawer();
  const [isNew, setIsNew] = useAtom(showNewBadgeOnPlatformButton);
  if (!data) return null;
  const open = () => {
    onPlatformDrawerOpen();
    setIsNew(false);
  };
  return (
    <Box alignSelf="flex-start" marginTop={2}>
      <Button variant="secondary" size="sm" leftIcon={<PositionOnMapOutline18Icon />} onPress={open}>
        {platformMarkingTexts('where_on_the_platform')}
      </Button>
      {isNew ? (
        <Badge colorScheme="yellow" position="absolute" pointerEvents="none" style={{ top: -14, right: -40 }}>
          {platformMarkingTexts('new_label')}
        </Badge>
      ) : null}
      <PlatformDetailsDrawer data={data} isOpen={isPlatformDrawerOpen} onClose={onPlatformDrawerClose} />
    </Box>
  );
}
