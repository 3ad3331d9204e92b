import { useSetAtom } from 'jotai';
import { type ReactNode, useState } from 'react';
import { Page } from '../../components/layout/Page';
import { bottomSnackbarStateAtom } from '../../components/messages/BottomSnackbar';
import { useClearHiddenTickerMessageIds } from '../../components/messages/tickerMessages';
import { DeveloperStackRoute } from '../../core/navigation/routes/DeveloperStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Button } from '../../design-system/Button';
import { Stack } from '../../design-system/Stack';
import { Text } from '../../design-system/Text';
import { updates } from '../../platform/updates';
import { emptyTicketResponseDatabase } from '../../travel/trips/on-this-phone/ticketsTable';
import { emptyTicketValidationDataDatabase } from '../../travel/trips/on-this-phone/validationDataTable';
import { inspectionTexts } from '../inspection/inspectionTexts';
import { useResetCache } from './useResetCache';
import { useTicketsOnThisPhone } from './useTicketsOnThisPhone';

/** For testers: shows the stored tickets and resets the app's data. */
export function DeveloperScreen() {
  const navigation = useNavigation();
  const resetCache = useResetCache();
  const clearHiddenTickerMessageIds = useClearHiddenTickerMessageIds();
  const { isFetching, fetchNewest } = useNewestUpdate();
  return (
    <Page>
      <Stack spacing={2} padding={3}>
        <StoredTickets />
        <ToolButton text="Nullstill cache i appen" onPress={resetCache} />
        <ToolButton text="Nullstill skjulte driftsmeldinger" onPress={clearHiddenTickerMessageIds} />
        <ToolButton text="Nullstill billettdatabase" onPress={emptyTicketResponseDatabase} />
        <ToolButton text="Nullstill valideringsdata" onPress={emptyTicketValidationDataDatabase} />
        <ToolButton text="Hent nyeste CodePush versjon" onPress={fetchNewest} isLoading={isFetching} />
        <ToolButton text={inspectionTexts('abt')} onPress={() => navigation.navigate(DeveloperStackRoute.ABT_SCREEN)} />
      </Stack>
    </Page>
  );
}

function StoredTickets() {
  const { tickets, fetchedAt, validationData } = useTicketsOnThisPhone();
  return (
    <>
      <SectionHeading>Billettdatabase</SectionHeading>
      {fetchedAt ? <Text variant="sm">{`Sist hentet ${fetchedAt.format('[kl.] HH:mm dddd DD.MM YYYY')}`}</Text> : null}
      {tickets.map(({ ticketId, ticketType, description }) => (
        <Text key={ticketId} variant="sm">
          {[ticketId, ticketType, description].join(' - ')}
        </Text>
      ))}
      <SectionHeading>Valideringsdata (qr og bilde)</SectionHeading>
      {validationData.map(({ ticketId, validationDataValidDate }) => (
        <Text
          key={`${validationDataValidDate} ${ticketId}`}
          variant="sm"
        >{`${validationDataValidDate} for ticket ${ticketId}`}</Text>
      ))}
    </>
  );
}

const SectionHeading = ({ children }: { children: ReactNode }) => (
  <Text variant="md" fontWeight="bold" accessibilityRole="header">
    {children}
  </Text>
);

interface ToolButtonProps {
  text: string;
  onPress: () => void;
  isLoading?: boolean;
}

const ToolButton = ({ text, ...props }: ToolButtonProps) => (
  <Button variant="primary" size="lg" {...props}>
    {text}
  </Button>
);

function useNewestUpdate() {
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const [isFetching, setIsFetching] = useState(false);
  const fetchNewest = async () => {
    setIsFetching(true);
    try {
      await updates.sync({ updateDialog: { title: 'An update is available!' }, installMode: 'IMMEDIATE' });
      setSnackbar({ text: 'The newest codepush version has been downloaded!', variant: 'info' });
    } catch {
      setSnackbar({ text: 'An error occured, codepush is not downloaded.', variant: 'error' });
    }
    setIsFetching(false);
  };
  return { isFetching, fetchNewest };
}
