/** Local storage key with the schemes of apps that the browser should pretend to have, such as "vipps swish". */
const INSTALLED_APPS = 'tavo.installedApps';

/** Browsers can't tell which apps are installed, so they are listed in the local storage. */
export async function canOpenAddress(url: string): Promise<boolean> {
  const schemes = window.localStorage.getItem(INSTALLED_APPS)?.split(' ') ?? [];
  return schemes.some((scheme) => scheme !== '' && url.startsWith(`${scheme}:`));
}
