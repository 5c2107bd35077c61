// Only the hooks that the generated code uses: importing the whole package would add to the first script.
export { useLazyQuery, useMutation, useQuery } from '@apollo/client';
export type * from '@apollo/client';
