const { addTypenameToDocument } = require('@apollo/client/utilities');
const { plugin, ...rest } = require('@graphql-codegen/typescript-react-apollo');
const { rewrite } = require('./rewrite.cjs');

const changes = [
  // No screen uses the hooks for suspense; without them, the client's code for them isn't part of the app.
  [/\/\/ @ts-ignore\nexport function use\w+SuspenseQuery[^]*?\n {8}}\n/g, ''],
  [/export type \w+SuspenseQueryHookResult = .*\n?/g, ''],
  // Each document gets the types of its answer and its variables, which add nothing to the app.
  [/(\w+)(Document = .*gql)(`\s*query )/g, '$1$2<$1Query, $1QueryVariables>$3'],
  [/(\w+)(Document = .*gql)(`\s*mutation )/g, '$1$2<$1Mutation, $1MutationVariables>$3'],
];

// Also adds `__typename` to all operations, since some are sent without the client.
module.exports = {
  ...rest,
  plugin: async (schema, files, ...options) => {
    const named = files.map(file => ({ ...file, document: addTypenameToDocument(file.document) }));
    const { content, ...output } = await plugin(schema, named, ...options);
    return { ...output, content: changes.reduce((code, change) => rewrite(code, ...change), content) };
  },
};
