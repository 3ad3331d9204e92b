import { useEffect, useState } from 'react';
import { WebPage } from '../../../components/layout/WebPage';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';

interface WebViewScreenParams {
  url: string;
  title?: string;
}

/** A web page among the tickets. The title comes from the page. */
export function WebViewScreen() {
  const navigation = useNavigation();
  const { url, title: given = '' } = useRouteParams<WebViewScreenParams>();
  const [title, setTitle] = useState(given);
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return url ? <WebPage url={url} title={title} onTitle={setTitle} isAtEdge /> : null;
}
