export { CookieDrawer } from './CookieDrawer';
export { CustomiseCookiesDrawer } from './CustomiseCookiesDrawer';
export { ThumbsUpIllustration } from './ThumbsUpIllustration';
