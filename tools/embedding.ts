/*
 * Writes the tables of EMBEDDING.md from the types that say what a host lends:
 * `npx tsx tools/embedding.ts`.
 */
import { parseSync, types as t } from '@babel/core';
import fs from 'node:fs';
import { hostModules } from '../simulator/phone/modules';
import { hostVersions } from '../src/services/nativeAPI/hostVersions';

const FILE = 'EMBEDDING.md';

/** A member of an interface, as it stands in the source. */
interface Member {
  name: string;
  note: string;
  node: t.TSTypeElement;
  source: string;
}

function membersOf(node: t.Node, source: string): Member[] {
  const members = t.isTSInterfaceBody(node) ? node.body : (node as t.TSTypeLiteral).members;
  return members.map((member) => ({
    name: ((member as t.TSPropertySignature).key as t.Identifier).name,
    note: (member.leadingComments ?? [])
      .map(({ value }) => value.replace(/^\*|\n +\*/g, ''))
      .join(),
    node: member,
    source,
  }));
}

function readInterface(file: string, name: string): Member[] {
  const source = fs.readFileSync(`src/services/${file}.ts`, 'utf8');
  const parsed = parseSync(source, {
    babelrc: false,
    configFile: false,
    parserOpts: { plugins: ['typescript'] },
  });
  for (const statement of parsed!.program.body) {
    const found = t.isExportNamedDeclaration(statement) ? statement.declaration : undefined;
    if (t.isTSInterfaceDeclaration(found) && found.id.name === name) {
      return membersOf(found.body, source);
    }
  }
  throw new Error(`${file} has no interface ${name}`);
}

/** The source of a type on one line, without its comments. */
const textOf = (node: t.Node | null | undefined, source: string) =>
  node
    ? source
        .slice(node.start!, node.end!)
        .replace(/\/\*\*.*?\*\//gs, '')
        .replace(/\s+/g, ' ')
        .replace(/; }/g, ' }')
        .replace(/,? ([)>])/g, '$1')
    : '';

const code = (text: string) => (text && text !== 'unknown' ? `\`${text}\`` : '');

const typeOf = (node: t.Node) => {
  const { typeAnnotation } = node as t.TSPropertySignature;
  return (typeAnnotation as t.TSTypeAnnotation | undefined)?.typeAnnotation;
};

/** What a method takes, and what its callback is given. */
function signatureOf({ node, source }: Member) {
  const { parameters } = node as t.TSMethodSignature;
  const answer = parameters.map(typeOf).find((type) => textOf(type, source).startsWith('Answer'));
  const taken = parameters.filter((parameter) => typeOf(parameter) !== answer);
  const result = (answer as t.TSTypeReference | undefined)?.typeParameters?.params[0];
  const isRecord = !!answer || taken.length === 1;
  const texts = taken.map((one) => textOf(isRecord ? typeOf(one) : one, source));
  return {
    takes: texts.join(', ').replace(/^Nothing$/, '{}'),
    answers: textOf(result, source),
  };
}

function sinceOf(name: string): string {
  const since = (hostVersions as Record<string, object | string>)[name] ?? '';
  if (typeof since === 'string') return since;
  if (Array.isArray(since)) return since.join(' / ');
  const parts = Object.entries(since).map(([part, gate]) => `\`${part}\` ${gate.join(' / ')}`);
  return parts.join(', ');
}

const phones = { android: 'Android', ios: 'iOS' };

function operations(): string[][] {
  return readInterface('host/hostModules', 'HostModules').flatMap(
    ({ name: module, node, source }) =>
      membersOf(typeOf(node)!, source).map((operation) => {
        const offered = (hostModules as Record<string, Record<string, { on?: 'android' | 'ios' }>>)[
          module
        ]![operation.name]!;
        const { takes, answers } = signatureOf(operation);
        return [
          `\`${module}.${operation.name}\``,
          offered.on ? phones[offered.on] : 'both',
          sinceOf(operation.name),
          operation.note,
          code(takes),
          code(answers),
        ];
      }),
  );
}

const pages = () =>
  readInterface('nativeAPI/hostPages', 'NativePages').map((page) => {
    const result = textOf(typeOf(page.node), page.source);
    const { takes } = signatureOf(page);
    return [`\`NT${page.name}\``, sinceOf(page.name), page.note, code(takes), code(result)];
  });

const events = () =>
  readInterface('host/hostEvents', 'HostEvents').map(({ name, note, node, source }) => [
    `\`${name}\``,
    note,
    code(textOf(typeOf(node), source).replace(/^void$/, '')),
  ]);

const views = () =>
  readInterface('nativeAPI/hostView', 'HostViews').map(({ name, note, node, source }) => {
    const [props, commands] = membersOf(typeOf(node)!, source).map((part) =>
      textOf(typeOf(part.node), source),
    );
    return [`\`${name}\``, note, code(props!), code(commands!.replaceAll(': void', ''))];
  });

function table(heads: string[], rows: string[][]): string {
  const lines = [heads, heads.map(() => '---'), ...rows];
  return lines
    .map((cells) => `| ${cells.map((cell) => cell.trim().replaceAll('|', '\\|')).join(' | ')} |`)
    .join('\n');
}

const tables = () => `
### Operations

${table(['Operation', 'Phone', 'Since', 'What for', 'Takes', 'Answers'], operations())}

### Pages that \`extra.openUri\` opens on Android

${table(['Key', 'Since', 'What for', 'Value', 'Answers'], pages())}

### Events

${table(['Event', 'What for', 'Tells'], events())}

### Views of Android hosts

${table(['View', 'What for', 'Properties', 'Commands'], views())}
`;

const START = '<!-- prettier-ignore-start -->\n';
const END = '\n<!-- prettier-ignore-end -->';

/** The page as it is, and as it is to be. */
export function readPage(): { page: string; due: string } {
  const page = fs.readFileSync(FILE, 'utf8');
  const [before, rest = ''] = page.split(START);
  return { page, due: before + START + tables() + END + rest.split(END)[1] };
}

if (process.argv[1] === __filename) fs.writeFileSync(FILE, readPage().due);
