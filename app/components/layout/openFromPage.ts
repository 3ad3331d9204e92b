import { links } from '../../platform/links';
import { getOrigin } from './WebPageProps';

/**
 * Opens links to other apps, such as a bank's. On Android these may have a form that only browsers understand:
 * "intent://path#Intent;scheme=bankid;package=com.bank;end". Resolves to the fallback page if the app is missing.
 */
export async function openFromPage(url: string): Promise<string | undefined> {
  const [, path = '', parts] = /^intent:(.*)#Intent;(.*)$/i.exec(url) ?? [];
  if (parts === undefined) return void (await links.open(url));
  const read = (name: string) => new RegExp(`(?:^|;)${name}=([^;]+)`).exec(parts)?.[1];
  try {
    return void (await links.open(`${read('scheme')}:${path}`));
  } catch {
    const page = decodeURIComponent(read('S\\.browser_fallback_url') ?? '');
    if (getOrigin(page)) return page;
    const app = read('package');
    if (app) await links.open(`market://details?id=${app}`);
    return undefined;
  }
}
