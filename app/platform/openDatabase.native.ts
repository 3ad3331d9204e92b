import { openDatabaseAsync } from 'expo-sqlite';
import type { Database } from './types';

export const openDatabase = (name: string): Promise<Database> => openDatabaseAsync(name);
