import type { CodegenConfig } from '@graphql-codegen/cli';

const config: CodegenConfig = {
  schema: 'server/schema.graphql',
  documents: 'src/backend/operations/*.graphql',
  generates: {
    'src/backend/graphqlOperations.ts': {
      plugins: ['typescript', 'typescript-operations', './scripts/lib/reactApollo.cjs'],
      config: {
        enumsAsConst: true,
        strictScalars: true,
        useTypeImports: true,
        inlineFragmentTypes: 'combine',
        gqlImport: './gql#gql',
        apolloReactHooksImportFrom: './apolloHooks',
        dedupeFragments: true,
        pureMagicComment: true,
        withResultType: false,
        withMutationOptionsType: false,
      },
    },
  },
};

export default config;
