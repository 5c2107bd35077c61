const { addTypenameToDocument } = require('@apollo/client/utilities');
const { plugin, ...rest } = require('@graphql-codegen/typescript-react-apollo');
const { rewrite } = require('./rewrite.cjs');

const suspenseHook = /\/\/ @ts-ignore\nexport function use\w+SuspenseQuery[^]*?\n {8}}\n/g;
const suspenseResult = /export type \w+SuspenseQueryHookResult = .*\n?/g;

// Removes the hooks for suspense, which no screen uses, so that the client's code for them isn't part of the app. Adds
// `__typename` to all operations, since some are sent without the client.
module.exports = {
  ...rest,
  plugin: async (schema, files, ...options) => {
    const named = files.map(file => ({ ...file, document: addTypenameToDocument(file.document) }));
    const { content, ...output } = await plugin(schema, named, ...options);
    return { ...output, content: rewrite(rewrite(content, suspenseHook, ''), suspenseResult, '') };
  },
};
