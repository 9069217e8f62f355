import { type ImportDeclaration, parse } from 'acorn';

/** A built module that exports nothing, as `engine/web/level.ts` wants it: the files that it imports, and a function of them. */
export function asFunction(code: string): string {
  const { body } = parse(code, { ecmaVersion: 'latest', sourceType: 'module' });
  const imports = body.filter((statement) => statement.type === 'ImportDeclaration');
  const rest = body.filter(({ type }) => type !== 'ImportDeclaration').map(({ start, end }) => code.slice(start, end));
  const files = imports.map(({ source }) => source.value);
  const script = `self.theatreLevel=[${JSON.stringify(files)},(modules)=>{"use strict";const[${imports.map(namesOf)}]=modules;${rest.join('\n')}}]`;
  // What only a module can do, such as exporting, fails here and not on a phone.
  parse(script, { ecmaVersion: 'latest' });
  return script;
}

function namesOf({ specifiers }: ImportDeclaration): string {
  const names = specifiers.map((one) => {
    if (one.type !== 'ImportSpecifier' || one.imported.type !== 'Identifier')
      throw new Error(`"${one.local.name}" is not imported by name.`);
    return `${one.imported.name}:${one.local.name}`;
  });
  return `{${names}}`;
}
