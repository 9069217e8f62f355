export type LogLevel = 'log' | 'info' | 'warn' | 'error';

export interface LogLine {
  level: LogLevel;
  /** What was passed, joined by blanks, as a console prints it. */
  text: string;
}

const order: LogLevel[] = ['log', 'info', 'warn', 'error'];
const asText = (value: unknown) => {
  if (value instanceof Error) return value.stack ?? String(value);
  if (typeof value !== 'object' || value === null) return String(value);
  const plain = byName('', value);
  if (typeof plain === 'string') return plain;
  try {
    return JSON.stringify(plain, byName) ?? '';
  } catch {
    return String(value);
  }
};

/** Nodes, components and assets hang together with everything else: their name has to do. */
function byName(_key: string, value: unknown) {
  if (typeof value !== 'object' || value === null || Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype)
    return value;
  return 'name' in value ? value.name : value;
}

/** Everything the game says to the console goes through here, so that tests can listen and a release can be quiet. */
export class Log {
  /** Lines below this level are dropped; 'none' drops all. The built game tells only of trouble. */
  level: LogLevel | 'none' = import.meta.env?.PROD ? 'warn' : 'log';
  /** Where lines go besides `lines`; none keeps the console still. */
  print: ((line: LogLine, values: unknown[]) => void) | undefined = ({ level }, values) => console[level](...values);
  /** The last lines, newest at the end. */
  readonly lines: LogLine[] = [];

  log(...values: unknown[]) {
    this.write('log', values);
  }

  info(...values: unknown[]) {
    this.write('info', values);
  }

  warn(...values: unknown[]) {
    this.write('warn', values);
  }

  error(...values: unknown[]) {
    this.write('error', values);
  }

  /** The texts of one level, for tests. */
  texts(level: LogLevel): string[] {
    return this.lines.filter((line) => line.level === level).map((line) => line.text);
  }

  private write(level: LogLevel, values: unknown[]) {
    if (this.level === 'none' || order.indexOf(level) < order.indexOf(this.level)) return;
    const line = { level, text: values.map(asText).join(' ') };
    this.lines.push(line);
    if (this.lines.length > 1000) this.lines.shift();
    this.print?.(line, values);
  }
}

export const log = new Log();
