import type { Handler, Routes } from './router.ts';

/** Stands in for the operator's website and the app stores, which the app opens in the browser. */
const showPage: Handler = ({ url }) => ({
  html: `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Tavo website</title>
<link rel="icon" href="data:,">
<h1>Tavo website</h1>
<p>The real page stands at <code>${url.pathname.replace('/website', '')}</code>.</p>
</html>`,
});

export const websiteRoutes: Routes = {
  'GET /website/*': showPage,
  'GET /store/*': showPage,
};
