import { ERROR_CODE } from 'app/config/account/ERROR_CODE';
import { EMAIL_ALREADY_EXISTS } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import type { FieldErrorTexts, FormName } from './FormErrors';

/** The field and the text of each error code. A code that several fields list belongs to the first of them. */
export const formErrorCatalogue: Record<FormName, Record<string, FieldErrorTexts>> = {
  signup: {
    name: {
      defaultMessage: 'ERRORS.SIGNUP.INVALID_NAME',
      codes: [{ code: 'empty', i18n: 'ERRORS.SIGNUP.EMPTY_NAME' }],
    },
    email: {
      defaultMessage: 'ERRORS.SIGNUP.INVALID_EMAIL',
      codes: [
        { code: ERROR_CODE.EMAIL_ALREADY_EXISTS, i18n: 'ERRORS.SIGNUP.EMAIL_ALREADY_EXISTS' },
        { code: EMAIL_ALREADY_EXISTS, i18n: 'ERRORS.SIGNUP.EMAIL_ALREADY_EXISTS' },
        { code: ERROR_CODE.DEBOUNCE_INVALID_EMAIL, i18n: 'ERRORS.SIGNUP.INVALID_EMAIL' },
        { code: 'empty', i18n: 'ERRORS.SIGNUP.EMPTY_EMAIL' },
      ],
    },
    password: {
      defaultMessage: 'ERRORS.SIGNUP.INVALID_PASSWORD',
      codes: [
        { code: 'empty', i18n: 'ERRORS.SIGNUP.EMPTY_PASSWORD' },
        { code: 'joi/password/passwordComplexity.symbol', i18n: 'ERRORS.SIGNUP.WEAK_PASSWORD_SYMBOL' },
        { code: 'joi/password/passwordComplexity.uppercase', i18n: 'ERRORS.SIGNUP.WEAK_PASSWORD_UPPERCASE' },
        { code: 'joi/password/passwordComplexity.lowercase', i18n: 'ERRORS.SIGNUP.WEAK_PASSWORD_LOWERCASE' },
        { code: 'joi/password/passwordComplexity.number', i18n: 'ERRORS.SIGNUP.WEAK_PASSWORD_NUMBER' },
        { code: 'joi/password/passwordComplexity.length', i18n: 'ERRORS.SIGNUP.INVALID_PASSWORD' },
      ],
    },
    general: { defaultMessage: 'ERRORS.SIGNUP.CALL_ERROR', codes: [] },
    fiscalId: {
      defaultMessage: 'ERRORS.FISCAL.INVALID_FISCAL_ID',
      codes: [
        { code: 'empty', i18n: 'ERRORS.FISCAL.EMPTY_FISCAL_ID' },
        { code: ERROR_CODE.DUPLICATE_CLIENT_FISCAL_ID, i18n: 'ERRORS.FISCAL.DUPLICATE_FISCAL_ID' },
      ],
    },
    foreignFiscalId: {
      defaultMessage: 'ERRORS.FISCAL.INVALID_FOREIGN_FISCAL_ID',
      codes: [
        { code: 'empty', i18n: 'ERRORS.FISCAL.EMPTY_FOREIGN_FISCAL_ID' },
        { code: ERROR_CODE.DUPLICATE_FOREIGN_CLIENT_FISCAL_ID, i18n: 'ERRORS.FISCAL.DUPLICA_FOREIGN_FISCAL_ID' },
      ],
    },
  },

  login: {
    // One text for an unknown account and a wrong password, so that it does not tell who has an account.
    email: {
      defaultMessage: 'ERRORS.LOGIN.WRONG_USERNAME',
      codes: [
        { code: ERROR_CODE.WRONG_USERNAME, i18n: 'ERRORS.LOGIN.INVALID_LOGIN' },
        { code: ERROR_CODE.USER_NOT_FOUND, i18n: 'ERRORS.LOGIN.INVALID_LOGIN' },
        { code: 'empty', i18n: 'ERRORS.LOGIN.EMPTY_USERNAME' },
      ],
    },
    password: {
      defaultMessage: 'ERRORS.LOGIN.WRONG_PASSWORD',
      codes: [
        { code: ERROR_CODE.WRONG_PASSWORD, i18n: 'ERRORS.LOGIN.INVALID_LOGIN' },
        // What the identity provider answers in both cases while its e-mail privacy is on.
        { code: 'auth/invalid-credential', i18n: 'ERRORS.LOGIN.INVALID_LOGIN' },
        { code: 'empty', i18n: 'ERRORS.LOGIN.EMPTY_PASSWORD' },
      ],
    },
    general: {
      defaultMessage: 'ERRORS.LOGIN.CALL_ERROR',
      codes: [
        {
          code: ERROR_CODE.NO_ACCESS,
          i18n: 'ERRORS.LOGIN.NO_ACCESS',
          // Read only when needed, since remote values arrive after this file has loaded.
          get officeUrl() {
            return getRemoteConfigValue(RemoteConfigKeys.OfficeUniversalLink);
          },
        },
        { code: ERROR_CODE.TOO_MANY_REQUESTS, i18n: 'ERRORS.LOGIN.TOO_MANY_REQUESTS' },
        { code: ERROR_CODE.UNKNOWN, i18n: 'ERRORS.LOGIN.CALL_ERROR' },
      ],
    },
  },

  personalData: {
    birthdate: {
      defaultMessage: 'ERRORS.SIGNUP.INVALID_BIRTHDAY',
      codes: [{ code: 'empty', i18n: 'ERRORS.SIGNUP.EMPTY_BIRTHDAY' }],
    },
  },

  b2bActivation: {
    activationCode: {
      defaultMessage: 'WELCOME.B2B_ACTIVATION.ACTIVATION_CODE.INVALID',
      codes: [
        { code: 'empty', i18n: 'WELCOME.B2B_ACTIVATION.ACTIVATION_CODE.EMPTY' },
        { code: 'wrong', i18n: 'WELCOME.B2B_ACTIVATION.ACTIVATION_CODE.WRONG' },
        { code: 'CorporateSubscriptionAlreadyAdded', i18n: 'WELCOME.B2B_ACTIVATION.ACTIVATION_CODE.ALREADY_ADDED' },
      ],
    },
    validationCode: {
      defaultMessage: 'WELCOME.B2B_ACTIVATION.VALIDATION_CODE.INVALID',
      codes: [
        { code: 'empty', i18n: 'WELCOME.B2B_ACTIVATION.VALIDATION_CODE.EMPTY' },
        { code: 'wrong', i18n: 'WELCOME.B2B_ACTIVATION.VALIDATION_CODE.WRONG' },
        { code: 'CorporateSubscriptionCodeUsed', i18n: 'WELCOME.B2B_ACTIVATION.VALIDATION_CODE.CODE_USED' },
      ],
    },
  },
};
