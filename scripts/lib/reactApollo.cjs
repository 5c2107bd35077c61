const { addTypenameToDocument } = require('@apollo/client/utilities');
const { plugin, ...rest } = require('@graphql-codegen/typescript-react-apollo');

const suspenseHook = /\/\/ @ts-ignore\nexport function use\w+SuspenseQuery[^]*?\n {8}}\n/g;
const suspenseResult = /export type \w+SuspenseQueryHookResult = .*\n?/g;

// No screen waits for its data by suspense. Without these hooks the client's code for it stays out of the app.
// The names of the types, which the client would add itself, are in the texts for what is asked past the client.
module.exports = {
  ...rest,
  plugin: async (schema, files, ...options) => {
    const named = files.map(file => ({ ...file, document: addTypenameToDocument(file.document) }));
    const { content, ...output } = await plugin(schema, named, ...options);
    return { ...output, content: content.replace(suspenseHook, '').replace(suspenseResult, '') };
  },
};
