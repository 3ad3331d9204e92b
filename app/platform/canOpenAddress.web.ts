/** Set this key of the local storage to the schemes of the apps that the browser is to pretend to have: "vipps swish". */
const INSTALLED_APPS = 'tavo.installedApps';

/** A browser can't look for apps, so it has the ones that it is told. */
export async function canOpenAddress(url: string): Promise<boolean> {
  const schemes = window.localStorage.getItem(INSTALLED_APPS)?.split(' ') ?? [];
  return schemes.some((scheme) => scheme !== '' && url.startsWith(`${scheme}:`));
}
