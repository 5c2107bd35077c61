import type { ComponentType, PropsWithChildren, ReactNode } from 'react';

export type Provider = ComponentType<PropsWithChildren>;

/** Nests the providers, the first one outermost. */
export const nestProviders = (providers: readonly Provider[], children: ReactNode) =>
  providers.reduceRight((inner, Outer) => <Outer>{inner}</Outer>, children);
