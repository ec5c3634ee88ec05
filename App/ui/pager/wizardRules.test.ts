import { wizardButtons, wizardPlace } from './wizardRules';

it.each([
  [0, 3, { page: 0, isAtLastSlide: false, isAtRest: true }],
  [187, 3, { page: 0, isAtLastSlide: false, isAtRest: false }],
  [188, 3, { page: 1, isAtLastSlide: false, isAtRest: false }],
  // At rest on the second page, but for rounding.
  [375.4, 3, { page: 1, isAtLastSlide: false, isAtRest: true }],
  [380, 3, { page: 1, isAtLastSlide: true, isAtRest: false }],
  [749.6, 3, { page: 2, isAtLastSlide: true, isAtRest: true }],
  // Pulled beyond its ends.
  [-40, 3, { page: 0, isAtLastSlide: false, isAtRest: false }],
  [800, 3, { page: 2, isAtLastSlide: true, isAtRest: false }],
  [0, 1, { page: 0, isAtLastSlide: true, isAtRest: true }],
])('at offset %d of %d pages a wizard stands at %j', (offset, pageCount, place) => {
  expect(wizardPlace(offset, 375, pageCount)).toEqual(place);
});

const texts = { nextText: 'Next', finishedText: 'Finish', skipText: 'Skip' };

it.each([
  [texts, {}, false, { next: 'Next', skip: 'Skip' }],
  [texts, {}, true, { next: 'Finish', skip: undefined }],
  [texts, { nextDisabled: true }, false, { next: undefined, skip: 'Skip' }],
  [texts, { skipDisabled: true }, false, { next: 'Next', skip: undefined }],
  [{ nextText: 'Next' }, {}, false, { next: undefined, skip: undefined }],
])('with %j, a step %j and the last one in view: %s, the buttons are %j', (given, step, isAtLastSlide, buttons) => {
  expect(wizardButtons(given, step, isAtLastSlide)).toEqual(buttons);
});
