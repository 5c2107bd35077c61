import type { DocumentNode, ExecutionArgs } from 'graphql';
import { compileQuery } from 'graphql-jit';
import type { Plugin } from 'graphql-yoga';

type Outcome = ReturnType<typeof compileQuery>;

/** Operations become functions when they are first asked: a stop's departures have thirty thousand fields. */
export const withCompiledOperations = (): Plugin => {
  const known = new WeakMap<DocumentNode, Map<string, Outcome>>();

  // Texts and numbers go out as they are: the compiler has seen that the resolvers return what the schema says.
  const options = { disableLeafSerialization: true };

  const compiled = ({ schema, document, operationName }: ExecutionArgs): Outcome => {
    const operations = known.get(document) ?? new Map<string, Outcome>();
    known.set(document, operations);
    const name = operationName ?? '';
    const operation = operations.get(name) ?? compileQuery(schema, document, name, options);
    operations.set(name, operation);
    return operation;
  };
  const execute = (args: ExecutionArgs) => {
    const operation = compiled(args);
    return 'query' in operation
      ? operation.query(args.rootValue, args.contextValue, args.variableValues)
      : operation;
  };
  return { onExecute: ({ setExecuteFn }) => setExecuteFn(execute) };
};
