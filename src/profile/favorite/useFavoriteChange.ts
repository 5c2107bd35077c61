import type { DocumentNode } from '@apollo/client/core';
import { useState } from 'react';
import { changeFavorites } from '../changeFavorites';

/** Adds a favorite or removes one, and tells while that lasts. */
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
