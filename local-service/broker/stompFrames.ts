interface IFrame {
  command: string;
  headers: Record<string, string | undefined>;
}

/** No frame that the app sends has a body. A heart-beat reads as an empty command. */
export function readFrame(text: string): IFrame {
  const [command = '', ...lines] = text.split('\n\n')[0]?.split('\n') ?? [];
  return { command, headers: Object.fromEntries(lines.map((line) => line.split(/:(.*)/))) };
}

export function writeFrame(command: string, headers: Record<string, string>, body = ''): string {
  const lines = Object.entries(headers).map(([name, value]) => `${name}:${value}\n`);
  return `${command}\n${lines.join('')}\n${body}\0`;
}
