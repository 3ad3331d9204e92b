import { EmptyStateNudge } from '../../../components/layout/EmptyStateNudge';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { AddOutline24Icon } from '../../../design-system/icons';
import { PedestrianSquigglyPathIllustration } from '../../places/illustrations/PedestrianSquigglyPathIllustration';
import { myPlacesHomeTexts } from './myPlacesHomeTexts';

export const AddMyPlacesInvitation = ({ onPress }: { onPress: () => void }) => (
  <EmptyStateNudge
    illustration={
      <Box alignSelf="center" style={{ marginRight: 12 }}>
        <PedestrianSquigglyPathIllustration width={40} />
      </Box>
    }
    text={myPlacesHomeTexts('add_place_description')}
    button={
      <Button variant="secondary" size="sm" leftIcon={<AddOutline24Icon />} onPress={onPress}>
        {myPlacesHomeTexts('add_place_button_text')}
      </Button>
    }
  />
);
