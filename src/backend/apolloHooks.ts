// What the generated hooks need of the client, name by name: imported whole, it would bring every other hook along.
export { useLazyQuery, useMutation, useQuery } from '@apollo/client';
export type * from '@apollo/client';
