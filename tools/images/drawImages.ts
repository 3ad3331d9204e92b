// Turns the drawings in tools/images/sources/ into the PNG files of app/images/, one for each screen density.
// Run it after changing a drawing: npx node tools/images/drawImages.ts [part of a path]
import { globSync, mkdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { chromium } from '@playwright/test';
import playwrightConfig from '../../playwright.config.ts';

const SOURCES = 'tools/images/sources';
const TARGET = 'app/images';
const FONT = 'node_modules/@expo-google-fonts/source-sans-3/700Bold/SourceSans3_700Bold.ttf';
const DENSITIES = [1, 2, 3];
/** Images with one size only. All others are drawn for each screen density. */
const HAS_ONE_SIZE = /(favicon|appIcon\w*)$/;

const wanted = process.argv[2] ?? '';
const drawings = globSync('**/*.svg', { cwd: SOURCES }).filter((path) => path.includes(wanted));
const font = `@font-face{font-family:Letters;src:url(data:font/ttf;base64,${readFileSync(FONT, 'base64')})}`;
const style = `<style>${font} body{margin:0} svg{display:block}</style>`;

const browser = await chromium.launch(playwrightConfig.use?.launchOptions);
for (const density of DENSITIES) {
  const page = await browser.newPage({ deviceScaleFactor: density });
  for (const drawing of drawings) {
    const stem = join(TARGET, drawing.replace(/\.svg$/, ''));
    if (density > 1 && HAS_ONE_SIZE.test(stem)) continue;
    mkdirSync(dirname(stem), { recursive: true });
    await page.setContent(style + readFileSync(join(SOURCES, drawing), 'utf8'));
    await page.evaluate(() => document.fonts.ready);
    const path = `${stem}${density > 1 ? `@${density}x` : ''}.png`;
    await page.locator('svg').screenshot({ path, omitBackground: true });
  }
}
await browser.close();
console.log(`${drawings.length} drawings`);
