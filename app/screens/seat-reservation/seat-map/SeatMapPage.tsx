import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebPage } from '../../../components/layout/WebPage';
import { getOrigin } from '../../../components/layout/WebPageProps';
import { Box } from '../../../design-system/Box';
import { ColorSpinner } from '../../../design-system/Spinners';
import { seatMapTexts } from '../seatMapTexts';
import { initializeElmSeatChooserApp } from './initializeElmSeatChooserApp';
import { getSeatAppUrl, type SeatMapMode } from './seatAppAddresses';

interface SeatMapPageProps<Message> {
  mode: SeatMapMode;
  /** Called whenever the page loads. Without parameters, there is no map. */
  createParams: () => Promise<object | undefined>;
  onMessage: (message: Message) => void;
  onFailure: (error?: unknown) => void;
}

/** The seat map from the website. It receives parameters and sends messages about what the traveller does. */
export function SeatMapPage<Message>({ mode, createParams, onMessage, onFailure }: SeatMapPageProps<Message>) {
  const [url] = useState(() => getSeatAppUrl(mode));
  const [isPreparing, setIsPreparing] = useState(false);
  const create = async () => {
    setIsPreparing(true);
    try {
      const params = await createParams();
      return params && initializeElmSeatChooserApp(params);
    } finally {
      setIsPreparing(false);
    }
  };
  const receive = (text: string) => {
    try {
      onMessage(JSON.parse(text));
    } catch (error) {
      onFailure(error);
    }
  };
  return (
    <Box flex={1}>
      <WebPage
        url={url}
        title={seatMapTexts('choose_seat')}
        isAtEdge
        onMessage={receive}
        pageScript={{ origin: getOrigin(url), create, onFailure }}
      />
      {isPreparing ? (
        <Box alignItems="center" justifyContent="center" pointerEvents="none" style={StyleSheet.absoluteFill}>
          <ColorSpinner width={48} />
        </Box>
      ) : null}
    </Box>
  );
}
