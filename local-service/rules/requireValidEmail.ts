import { Refusal } from 'local-service/http/Refusal';

/** The address in the form that accounts keep. The real check asks the mail server; here ".invalid" stands for a no. */
export function requireValidEmail(text: string): string {
  const email = text.trim().toLowerCase();
  if (!/^[^\s@]+@[^\s@]+\.[a-z]{2,}$/.test(email) || email.endsWith('.invalid')) {
    throw new Refusal(400, 'DebounceInvalidEmail', 'O e-mail informado é inválido.');
  }
  return email;
}
