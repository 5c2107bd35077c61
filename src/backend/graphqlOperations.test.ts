import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { InMemoryCache } from '@apollo/client';
import { buildSchema, print, validate, type DocumentNode } from 'graphql';
import * as operations from './graphqlOperations';

test('the server understands every operation', () => {
  const schema = buildSchema(readFileSync('server/schema.graphql', 'utf8'));
  const documents = Object.entries(operations).filter(([name]) => name.endsWith('Document'));
  expect(documents).not.toEqual([]);
  const faults = documents.flatMap(([name, document]) =>
    validate(schema, document as DocumentNode).map(({ message }) => `${name}: ${message}`),
  );
  expect(faults).toEqual([]);
});

test('the client sends a fragment once, though several others spread it, and asks for type names', () => {
  const sent = print(new InMemoryCache().transformDocument(operations.StopDocument));
  expect(sent.match(/^(query|fragment) \w+/gm)).toEqual([
    'query Stop',
    'fragment StopFragment',
    'fragment LineFragment',
    'fragment BadgeFragment',
    'fragment TranslatedFragment',
  ]);
  expect(sent).toMatch(/fragment TranslatedFragment on TranslatedValue \{[^}]*__typename/);
});

test('the generated module is up to date', () => {
  const { status, stdout } = spawnSync('npm', ['run', 'codegen', '--', '--check'], { encoding: 'utf8' });
  expect({ status, stdout }).toMatchObject({ status: 0 });
}, 30_000);
