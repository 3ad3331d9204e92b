import { join } from 'node:path';
import { configure } from '../../metro.config.js';

const config = configure(import.meta.dirname);
config.watchFolders = [join(import.meta.dirname, '../..')];

export default config;
