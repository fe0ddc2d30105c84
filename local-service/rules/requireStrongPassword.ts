import { Refusal } from 'local-service/http/Refusal';

const DEMANDS = [
  ['length', /.{8}/, '8 caracteres'],
  ['lowercase', /\p{Ll}/u, '1 letra minúscula'],
  ['uppercase', /\p{Lu}/u, '1 letra maiúscula'],
  ['number', /\d/, '1 número'],
  ['symbol', /[^\p{L}\d\s]/u, '1 símbolo'],
] as const;

export function requireStrongPassword(password: string): string {
  for (const [name, pattern, demand] of DEMANDS) {
    if (pattern.test(password)) continue;
    throw new Refusal(400, 'WeakPassword', `Sua senha deve possuir ao menos ${demand}.`, {
      type: `joi/password/passwordComplexity.${name}`,
    });
  }
  return password;
}
