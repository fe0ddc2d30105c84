/** Of a name, its first name. Anything but a text gives the empty one. */
export const firstWordOf = (text: unknown) => (typeof text === 'string' && text.trim().split(/\s+/)[0]) || '';
