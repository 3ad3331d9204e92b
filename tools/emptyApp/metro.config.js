import { join } from 'node:path';
import { getDefaultConfig } from 'expo/metro-config';

const root = join(import.meta.dirname, '../..');
const config = getDefaultConfig(import.meta.dirname);
config.watchFolders = [root];
config.resolver.assetExts.push('wasm');

export default config;
