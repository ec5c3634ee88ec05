import { type Picked, pick } from './both';
import { firstSections } from './firstSections';
import { otherSections } from './otherSections';

const sections = { ...firstSections, ...otherSections };

/** One language's table: every section with its texts and text functions. */
export type StringTypes = Picked<typeof sections>;

export const tables = {
  get en() {
    return pick(sections, 0);
  },
  get nb() {
    return pick(sections, 1);
  },
};
