import { chromium } from '@playwright/test';
import playwrightConfig from '../../playwright.config.ts';
import type { Icon } from './motif.ts';
import { toSvg } from './toSvg.ts';

/** Saves a picture to check motifs: each icon enlarged and, below, in its real size on a light and a dark ground. */
export async function drawSheet(icons: Icon[], file: string): Promise<void> {
  const cells = icons.map(
    (
      icon,
    ) => `<figure>${toSvg(icon, 110, 'large')}<div><span>${toSvg(icon)}</span><span class="dark">${toSvg(icon)}</span></div>
      <figcaption>${icon.name.replace('Icon', '')}</figcaption></figure>`,
  );
  const browser = await chromium.launch(playwrightConfig.use?.launchOptions);
  const page = await browser.newPage({ viewport: { width: 960, height: 200 }, deviceScaleFactor: 2 });
  await page.setContent(`<style>
    body { margin: 12px; display: grid; grid-template-columns: repeat(6, 1fr); gap: 6px; font: 11px system-ui; color: #2B2B2C }
    figure { margin: 0; padding: 6px; text-align: center; border: 1px solid #EBEBEC }
    .large { background: #FAFAFA }
    div { display: flex; justify-content: center; gap: 6px }
    span { padding: 3px; line-height: 0 }
    .dark { background: #00453E; color: #FFF }
  </style>${cells.join('')}`);
  await page.screenshot({ path: file, fullPage: true });
  await browser.close();
}
