import { BAD_REQUEST, HttpRequestError } from './HttpRequestError';

const DEFAULT_BODY = { statusCode: 409, error: 'BadRequest', message: '', messageI18n: '' };

test.each([
  ['{"message":"InvalidVoucher"}', { statusCode: 409, error: 'BadRequest', message: 'InvalidVoucher' }],
  ['{"statusCode":410,"error":"Gone"}', { statusCode: 410, error: 'Gone' }],
  ['<html>', DEFAULT_BODY],
  ['"text"', DEFAULT_BODY],
  ['null', DEFAULT_BODY],
  [undefined, DEFAULT_BODY],
])('the body %s', (rawData, json) => {
  const error = new HttpRequestError(BAD_REQUEST, '/cart', 'POST', 409, rawData);
  expect(error.json).toEqual(json);
  expect(error.message).toBe('HttpRequestError:BadRequest. Path: /cart. Method: POST. Status code: 409.');
});
