import type { DocumentNode } from '@apollo/client/core';
import { useState } from 'react';
import { changeFavorites } from '../changeFavorites';

/** A mutation that adds or removes a favorite, with its loading state. */
export const useFavoriteChange = <Value = string>(
  mutation: DocumentNode,
  variable: 'id' | 'input' = 'id',
) => {
  const [loading, setLoading] = useState(false);

  const change = async (value: Value) => {
    setLoading(true);
    try {
      return await changeFavorites(mutation, { [variable]: value });
    } finally {
      setLoading(false);
    }
  };

  return [change, { loading }] as const;
};
