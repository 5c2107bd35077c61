// Every field of the schema is asked for by an operation: the types have all fields, so that one that no operation names
// would only be missing when the app runs.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema, isObjectType, parse, TypeInfo, visit, visitWithTypeInfo } from 'graphql';

const OPERATIONS = 'src/backend/operations';

const schema = buildSchema(readFileSync('server/schema.graphql', 'utf8'));
const operations = readdirSync(OPERATIONS).map(file => readFileSync(join(OPERATIONS, file), 'utf8'));

const asked = new Set();
const types = new TypeInfo(schema);
const Field = ({ name }) => void asked.add(`${types.getParentType()}.${name.value}`);
visit(parse(operations.join('\n')), visitWithTypeInfo(types, { Field }));

const faults = Object.values(schema.getTypeMap())
  .filter(type => isObjectType(type) && !type.name.startsWith('__'))
  .flatMap(type => Object.keys(type.getFields()).map(field => `${type}.${field}`))
  .filter(field => !asked.has(field));
for (const fault of faults) console.error(`${fault} is in the schema, but in no operation of ${OPERATIONS}/`);
process.exitCode = faults.length ? 1 : 0;
