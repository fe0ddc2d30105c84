import type { FormErrors } from 'app/components/forms/FormErrors';

export type LoginErrors = FormErrors<'email' | 'password' | 'general'>;
