/*
 * Types startGallery for TypeScript callers, who may omit each argument of open.
 */
import type { Page } from 'playwright-core';

export function startGallery(): Promise<{
  open(page?: string, colorScheme?: 'light' | 'dark', locale?: string): Promise<Page>;
  close(): Promise<void>;
}>;
