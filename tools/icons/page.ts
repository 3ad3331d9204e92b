/*
 * Builds a self-contained HTML page as a string: each icon's SVG goes inline into a figure, and a
 * small script hides the figures whose names don't contain the search text.
 */
import type { Icon } from './motif.ts';
import { toSvg } from './toSvg.ts';

/** One page with all icons and a search field. */
export function drawPage(icons: Icon[]): string {
  // `data-name` is in lower case because the script lowers the search text before comparing, so
  // case doesn't matter. An empty search matches every name and shows all icons again.
  const cells = icons.map(
    (icon) =>
      `<figure data-name="${icon.name.toLowerCase()}">${toSvg(icon)}<figcaption>${icon.name}</figcaption></figure>`,
  );
  return `<!doctype html>
<html lang="en">
<head>
  <meta charset="utf-8">
  <title>Icons</title>
  <style>
    body { font: 14px/21px system-ui, sans-serif; color: #2B2B2C; margin: 24px }
    input { font: inherit; width: 300px; padding: 12px; margin-bottom: 24px }
    main { display: grid; grid-template-columns: repeat(auto-fill, minmax(150px, 1fr)); gap: 12px }
    figure { margin: 0; padding: 12px; border: 1px solid #D7D8D9; border-radius: 6px; text-align: center }
    figcaption { font-size: 11px; overflow-wrap: anywhere }
    [hidden] { display: none }
  </style>
</head>
<body>
  <label>Search among ${icons.length} icons <br><input type="search" autofocus></label>
  <main>${cells.join('\n')}</main>
  <script>
    document.querySelector('input').addEventListener('input', ({ target }) => {
      for (const figure of document.querySelectorAll('figure'))
        figure.hidden = !figure.dataset.name.includes(target.value.trim().toLowerCase());
    });
  </script>
</body>
</html>
`;
}
