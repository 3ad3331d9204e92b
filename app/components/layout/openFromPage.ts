import { links } from '../../platform/links';
import { getOrigin } from './WebPageProps';

/**
 * Opens what isn't a page of the web: a bank's app, the mail, the phone. Pages on Android name an app as its browsers
 * understand it ("intent://path#Intent;scheme=bankid;package=com.bank;end"), which the system itself doesn't. Gives the page
 * that stands in for a missing app.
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
