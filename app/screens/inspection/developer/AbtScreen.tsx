import { useEffect, useState } from 'react';
import { Page } from '../../../components/layout/Page';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import type { MobileToken } from '../../../platform/mobileTokenTypes';
import { fetchActiveContracts } from '../../../travel/trips/id-tickets/contractsApi';
import {
  clearToken,
  createToken,
  getAbtToken,
  getStoredToken,
  handleNativeAbtError,
  renewToken,
} from '../../../travel/trips/id-tickets/phoneToken';
import { listRemoteTokens, removeAllTokens } from '../../../travel/trips/id-tickets/remoteTokens';
import { inspectionTexts } from '../inspectionTexts';
import { SecureContainer } from './SecureContainer';

interface TokenProps {
  token: MobileToken | undefined;
}

interface ActionButtonsProps extends TokenProps {
  setToken: (token: MobileToken | undefined) => void;
}

/** For developers: shows the phone's token and runs each step of its life cycle by hand. */
export function AbtScreen() {
  const [token, setToken] = useState<MobileToken>();
  useEffect(() => {
    getAbtToken().then(setToken, () => {});
  }, []);
  return (
    <Page padding={3} gap={3}>
      <Text variant="lg" fontWeight="bold" accessibilityRole="header">
        {inspectionTexts('abt')}
      </Text>
      <TokenDetails token={token} />
      <ActionButtons token={token} setToken={setToken} />
      {token ? <SecureContainer token={token} /> : null}
    </Page>
  );
}

/** Time in the phone's own time zone, for example 5.3.2024 9:7. */
function formatTime(milliseconds: number): string {
  const time = new Date(milliseconds);
  return `${time.getDate()}.${time.getMonth() + 1}.${time.getFullYear()} ${time.getHours()}:${time.getMinutes()}`;
}

function TokenDetails({ token }: TokenProps) {
  if (!token) return <Text variant="md">No token</Text>;
  return (
    <Box gap={1}>
      <Text variant="md" fontWeight="bold">
        Token ID
      </Text>
      <Text variant="md" selectable>
        {token.tokenId}
      </Text>
      <Text variant="md" fontWeight="bold">
        Token validitet
      </Text>
      <Box flexDirection="row" flexWrap="wrap">
        <Text variant="md" selectable>
          {formatTime(token.validityStart)}
        </Text>
        <Text variant="md">{' - '}</Text>
        <Text variant="md" selectable>
          {formatTime(token.validityEnd)}
        </Text>
      </Box>
    </Box>
  );
}

async function createAndLog(): Promise<MobileToken> {
  const token = await createToken();
  const message = `Created token for tokenID${token.tokenId} and userID: ${appStore.get(userIdAtom)}`;
  remoteLogger.info(LogSource.ID_TICKET, message);
  return token;
}

function ActionButtons({ token, setToken }: ActionButtonsProps) {
  const [errorMessage, setErrorMessage] = useState<string>();
  /** Failures are logged elsewhere, and the token stays on the screen. */
  const run = (action: () => Promise<unknown>) => () => {
    setErrorMessage(undefined);
    handleNativeAbtError(action).catch(() => {});
  };
  const take = (action: () => Promise<MobileToken | undefined>) => run(async () => setToken(await action()));
  const removeAll = async () => {
    setErrorMessage(undefined);
    try {
      await removeAllTokens();
      await clearToken();
      setToken(undefined);
    } catch (error) {
      setErrorMessage((error as Partial<Error>).message ?? 'The tokens could not be removed');
    }
  };
  return (
    <Box gap={2}>
      <Text variant="md" fontWeight="bold">
        Action buttons
      </Text>
      {errorMessage ? <Text variant="md" color="brightRed">{`Error: ${errorMessage}`}</Text> : null}
      <Text variant="md">Default buttons</Text>
      <SmallButton text="Create token" onPress={take(createAndLog)} />
      <SmallButton text="Get token" onPress={take(getStoredToken)} />
      <SmallButton text="Remove all tokens" onPress={removeAll} />
      {token ? (
        <>
          <Text variant="md">Token dependent buttons</Text>
          <SmallButton text="List remote tokens" onPress={run(() => listRemoteTokens(token))} />
          <SmallButton text="Renew token" onPress={take(() => renewToken(token))} />
          <SmallButton text="Get contracts" onPress={run(fetchActiveContracts)} />
        </>
      ) : null}
    </Box>
  );
}

const SmallButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Button variant="primary" size="sm" onPress={onPress}>
    {text}
  </Button>
);
