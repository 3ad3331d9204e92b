import type { ComponentType } from 'react';
import { AppRegistry, type RootTag } from 'react-native';
import { SAVED_LANGUAGE } from './hostStandIn';
import { followKeys } from './lastKey';
import type { HostProps } from './types';

const SPOKEN: Record<string, string> = { nb: 'no', nn: 'no', no: 'no', sv: 'sv', en: 'en' };

// Only typed text can be selected, as on a phone.
const selection = document.createElement('style');
selection.textContent = `body { -webkit-user-select: none; user-select: none }
input, textarea { -webkit-user-select: text; user-select: text }`;
document.head.append(selection);

/** Registers the root component and starts it as a phone's host would. */
export function startApp(name: string, root: ComponentType<HostProps>): void {
  followKeys();
  AppRegistry.registerComponent(name, () => root);
  const rootTag = document.getElementById('root') as unknown as RootTag;
  AppRegistry.runApplication(name, { rootTag, initialProps: { ...readHostProps() } });
}

/** The address in the browser is the launch link. It is then removed, so that a reload starts without it. */
function readHostProps(): HostProps {
  const { href, pathname } = window.location;
  window.history.replaceState(null, '', '/');
  return {
    language: window.localStorage.getItem(SAVED_LANGUAGE) ?? browserLanguage(),
    isNotchPhone: false,
    ...(pathname !== '/' && { initialUrl: href }),
    uriPrefix: 'com.tavo',
  };
}

function browserLanguage(): string {
  for (const tag of window.navigator.languages) {
    const language = SPOKEN[tag.slice(0, 2)];
    if (language) return language;
  }
  return 'no';
}
