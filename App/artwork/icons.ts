/*
 * Merges pictograms and signs into one lookup by name, where signs win duplicates.
 */
import type { DrawingData } from './Drawing';
import { pictograms } from './pictograms';
import { signs } from './signs';

export type IconName = keyof typeof pictograms | keyof typeof signs;

export const icons: Readonly<Record<IconName, DrawingData>> = { ...pictograms, ...signs };
