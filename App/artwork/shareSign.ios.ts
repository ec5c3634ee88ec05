import type { Shape } from './Drawing';
import { line } from './outline';

export const shareSign: readonly Shape[] = [line(3, 'M17 18.5H9.5v25h29v-25H31M24 31V5M15.5 13 24 4.5l8.5 8.5')];
