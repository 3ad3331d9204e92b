import { importIconModules } from './tools/icons/importIconModules.ts';

export default { presets: ['babel-preset-expo'], plugins: [importIconModules] };
