import { KNOWN_WARNINGS } from 'app/shell/navigators/KNOWN_WARNINGS';

// What `LogBox` hides on a phone. Every other warning is printed.
const { warn } = console;
console.warn = (message, ...details) => {
  if (!KNOWN_WARNINGS.some((known) => String(message).startsWith(known))) warn(message, ...details);
};
