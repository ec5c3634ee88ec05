import { getAddError, getResendError, getVerifyError } from './errors';

const answered = (status: number, data?: object) => ({ response: { status, data } });
const nobodyAnswered = { code: 'ECONNABORTED' };

it.each([
  [getAddError, nobodyAnswered, /unable to contact our server/],
  [getAddError, answered(404), /unknown error/],
  [getAddError, answered(400, { addSubscriptionResponse: 'msisdnNotFound' }), /inactive or not a tavik/],
  [getAddError, answered(400, { addSubscriptionResponse: 'msisdnNotActive' }), /inactive or not a tavik/],
  [getAddError, answered(400, { addSubscriptionResponse: 'msisdnAssigning' }), /being activated\. Please try again/],
  [getAddError, answered(400, { addSubscriptionResponse: 'invalid' }), /unable to set you as the user/],
  [getVerifyError, nobodyAnswered, /unable to contact our server/],
  [getVerifyError, answered(500, { validationStatus: 'expired' }), /unable to set you as the user/],
  [getVerifyError, answered(400, { validationStatus: 'expired' }), /has expired/],
  [getVerifyError, answered(400, { validationStatus: 'invalid' }), /was incorrect/],
  [getVerifyError, answered(400, { validationStatus: 'numberOfTriesExceeded' }), /Too many/],
  [getVerifyError, answered(400), /unknown error/],
  [getResendError, nobodyAnswered, /unable to contact our server/],
  [getResendError, answered(404), /inactive or not a tavik/],
  [getResendError, answered(400, { addSubscriptionResponse: 'msisdnAssigning' }), /being activated/],
  [getResendError, answered(400), /unable to set you as the user/],
])('%p tells for %j: %s', (getError, error, text) => {
  expect(getError(error)).toMatch(text);
});
