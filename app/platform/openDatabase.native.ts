import { deleteDatabaseAsync, openDatabaseAsync } from 'expo-sqlite';
import type { Database } from './types';

export const openDatabase = (name: string): Promise<Database> => openDatabaseAsync(name);
export const deleteDatabase = (name: string): Promise<void> => deleteDatabaseAsync(name);
