const MAX_NAME_LENGTH = 32;

export function isWellFormedEventName(name: string): boolean {
  return name.length <= MAX_NAME_LENGTH && !name.includes('-');
}
