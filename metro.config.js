import { getDefaultConfig } from 'expo/metro-config';

const config = getDefaultConfig(import.meta.dirname);
config.resolver.assetExts.push('wasm'); // expo-sqlite in the browser
/** A module runs when it is first used, not when the app starts. */
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

export default config;
