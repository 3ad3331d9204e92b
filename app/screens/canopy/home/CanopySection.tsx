import { useEffect, useEffectEvent, useState } from 'react';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { HomeComponentTitle } from '../../../components/layout/HomeComponentTitle';
import { LoyaltyProgramStackRoute } from '../../../core/navigation/routes/LoyaltyProgramStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { CardColumn } from '../../../design-system/CardColumn';
import { CanopyOutline30Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';
import { canopySectionTexts } from '../canopyTexts';
import { useAllLocalContent } from '../media/localContent';
import { isSound } from '../media/loyaltyMedia';
import { MediaIcon } from '../media/MediaIcon';
import { mediaTexts } from '../media/mediaTexts';
import { preloadReaders } from '../media/preloadReaders';
import { useOpenContent } from '../media/useOpenContent';
import type { CanopyContainerProps } from './CanopyContainerProps';
import { getHasLoyaltyContent, setHasLoyaltyContent } from './loyaltyContentChoice';

/** Asks once whether to show downloads on the home screen, then shows them there. */
export function CanopySection({ navigation, onDecline }: CanopyContainerProps) {
  const { activeLocalContents } = useAllLocalContent();
  const [isWanted, setIsWanted] = useState<boolean | null>();
  const farewell = useDisclosure();
  const showStored = useEffectEvent((stored: boolean | null) => {
    setIsWanted(stored);
    if (stored === false) onDecline(); // the app may have closed before the dialog's `onHide` reported it
  });
  useEffect(() => {
    getHasLoyaltyContent().then(showStored);
  }, []);
  const answer = (next: boolean) => {
    setHasLoyaltyContent(next);
    setIsWanted(next);
    if (!next) farewell.onOpen();
  };
  const openAll = () =>
    navigation.navigate(MainAppRoute.LOYALTY_PROGRAM_STACK, { screen: LoyaltyProgramStackRoute.LOCAL_MEDIA_CONTENT });
  const hasContent = activeLocalContents.length > 0;
  const isOffered = isWanted === null && hasContent;
  return (
    <>
      {isWanted || isOffered ? (
        <Box>
          <HomeComponentTitle
            title={canopySectionTexts('title')}
            shouldShowTitleButton={!isOffered}
            buttonText={canopySectionTexts('see_all')}
            buttonAccessibilityLabel={`${canopySectionTexts('see_all')}: ${mediaTexts('title')}`}
            onPress={openAll}
          />
          {isOffered ? <Offer onAnswer={answer} /> : <Downloads />}
        </Box>
      ) : null}
      {/* `onDecline` removes this section, so it must wait until the dialog has closed. */}
      <DialogBox
        isVisible={farewell.isOpen}
        onClose={farewell.onClose}
        onHide={onDecline}
        header={canopySectionTexts('declined_title')}
        text={canopySectionTexts('declined')}
        primaryButtonText={canopySectionTexts('ok')}
        onPrimaryButtonPressed={farewell.onClose}
      >
        <Box alignItems="center" marginTop={2}>
          <CanopyOutline30Icon width={60} height={60} color="greenHaze" />
        </Box>
      </DialogBox>
    </>
  );
}

const Offer = ({ onAnswer }: { onAnswer: (isWanted: boolean) => void }) => (
  <Box backgroundColor="white" borderRadius="md" padding={2} gap={2}>
    <Box flexDirection="row" gap={2} alignItems="center">
      <CanopyOutline30Icon color="greenHaze" />
      <Text variant="md" flexShrink={1}>
        {canopySectionTexts('offer')}
      </Text>
    </Box>
    <Box flexDirection="row" flexWrap="wrap" justifyContent="flex-end" gap={2}>
      <Button variant="tertiary" size="sm" onPress={() => onAnswer(false)}>
        {canopySectionTexts('no')}
      </Button>
      <Button variant="primary" size="sm" onPress={() => onAnswer(true)}>
        {canopySectionTexts('yes')}
      </Button>
    </Box>
  </Box>
);

function Downloads() {
  const { activeLocalContents } = useAllLocalContent();
  const open = useOpenContent();
  useEffect(preloadReaders, []);
  if (activeLocalContents.length === 0) return <Text variant="sm">{mediaTexts('introduction')}</Text>;
  return (
    <CardColumn spacing={1}>
      {activeLocalContents.map((content) => (
        <PressableCard
          key={content.id}
          variant="floating"
          padding={2}
          accessibilityLabel={`${mediaTexts(isSound(content) ? 'play' : 'read')} ${content.title}`}
          onPress={() => open(content)}
        >
          <Box flexDirection="row" gap={2} alignItems="center">
            <MediaIcon type={content.type} />
            <Box flex={1}>
              <Text variant="md" fontWeight="bold">
                {content.title}
              </Text>
              <Text variant="sm">{content.description}</Text>
            </Box>
          </Box>
        </PressableCard>
      ))}
    </CardColumn>
  );
}
