import { getDefaultConfig } from 'expo/metro-config';

const config = getDefaultConfig(import.meta.dirname);
config.resolver.assetExts.push('wasm'); // expo-sqlite in the browser

export default config;
