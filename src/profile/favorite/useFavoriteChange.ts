import type { OperationVariables, TypedDocumentNode } from '@apollo/client/core';
import { useState } from 'react';
import { changeFavorites } from '../changeFavorites';

/** A mutation that adds or removes a favorite, with its loading state. */
export const useFavoriteChange = <Variables extends OperationVariables>(
  mutation: TypedDocumentNode<unknown, Variables>,
) => {
  const [loading, setLoading] = useState(false);

  const change = async (variables: Variables) => {
    setLoading(true);
    try {
      return await changeFavorites(mutation, variables);
    } finally {
      setLoading(false);
    }
  };

  return [change, { loading }] as const;
};
