import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebPage } from '../../../components/layout/WebPage';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';

interface WebViewScreenParams {
  url: string;
  title?: string;
}

/** A page of the web among the tickets, under the title that it gives itself. */
export function WebViewScreen() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { url, title: given = '' } = useRouteParams<WebViewScreenParams>();
  const [title, setTitle] = useState(given);
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return url ? (
    <Box flex={1} backgroundColor="white" style={{ paddingBottom: bottom }}>
      <WebPage url={url} title={title} onTitle={setTitle} style={{ flex: 1 }} />
    </Box>
  ) : null;
}
