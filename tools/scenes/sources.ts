import { existsSync, readFileSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { hashOf } from '../pictures/drawing';

interface Source {
  hash: string;
  /** What it imports of ours. */
  imports: string[];
}

const statements = /^(?:import|export)\s(?!type\s)(?:[^'"`;]*?\sfrom\s+)?'([^']+)'/gm;
const endings = ['', '.ts', '.tsx', '.json', '/index.ts', '/index.tsx'];

/** Knows what each file is made from: itself, and all that it imports, step by step. */
export class Sources {
  private read = new Map<string, Source>();
  private readonly seen = new Set<string>();

  /** Bare imports count from the project's folder; whatever is not found there comes from a package. */
  constructor(private readonly project: string) {}

  /** Changes whenever one of these files, or anything that they import, does. */
  stampOf(files: string[]): string {
    const all = new Set<string>();
    const visit = (file: string) => {
      if (all.has(file)) return;
      all.add(file);
      this.sourceOf(file).imports.forEach(visit);
    };
    files.forEach(visit);
    return hashOf(...[...all].sort().flatMap((file) => [file, this.sourceOf(file).hash]));
  }

  /** Whether anything was ever made from it. */
  has(file: string) {
    return this.seen.has(file);
  }

  forget() {
    this.read.clear();
  }

  private sourceOf(file: string): Source {
    const known = this.read.get(file);
    if (known) return known;
    const text = readFileSync(file, 'utf8');
    const names = /\.tsx?$/.test(file) ? [...text.matchAll(statements)].map(([, name]) => name) : [];
    const imports = names.flatMap((name) => find(join(name.startsWith('.') ? dirname(file) : this.project, name)) ?? []);
    const source = { hash: hashOf(text), imports };
    this.read.set(file, source);
    this.seen.add(file);
    return source;
  }
}

const find = (path: string) => endings.map((ending) => path + ending).find((file) => existsSync(file) && statSync(file).isFile());
