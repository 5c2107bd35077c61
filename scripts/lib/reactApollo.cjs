const { plugin, ...rest } = require('@graphql-codegen/typescript-react-apollo');

const suspenseHook = /\/\/ @ts-ignore\nexport function use\w+SuspenseQuery[^]*?\n {8}}\n/g;
const suspenseResult = /export type \w+SuspenseQueryHookResult = .*\n?/g;

// No screen waits for its data by suspense. Without these hooks the client's code for it stays out of the app.
module.exports = {
  ...rest,
  plugin: async (...input) => {
    const { content, ...output } = await plugin(...input);
    return { ...output, content: content.replace(suspenseHook, '').replace(suspenseResult, '') };
  },
};
