// What the generated hooks need of the client, name by name: imported whole, it would bring every other hook along.
export { skipToken, useLazyQuery, useMutation, useQuery, useSuspenseQuery } from '@apollo/client';
export type * from '@apollo/client';
