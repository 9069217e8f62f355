export type LogLevel = 'log' | 'info' | 'warn' | 'error';

export interface LogLine {
  level: LogLevel;
  /** What was passed, joined by blanks, as a console prints it. */
  text: string;
}

const order: LogLevel[] = ['log', 'info', 'warn', 'error'];
const asText = (value: unknown) =>
  value instanceof Error
    ? (value.stack ?? String(value))
    : typeof value === 'object' && value !== null
      ? (JSON.stringify(value) ?? '')
      : String(value);

/** Everything the game says to the console goes through here, so that tests can listen and a release can be quiet. */
export class Log {
  /** Lines below this level are dropped; 'none' drops all. */
  level: LogLevel | 'none' = 'log';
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
