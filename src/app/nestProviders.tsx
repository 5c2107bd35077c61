import type { ComponentType, PropsWithChildren, ReactNode } from 'react';

export type Provider = ComponentType<PropsWithChildren>;

/** Puts each provider into the one before it. */
export const nestProviders = (providers: readonly Provider[], children: ReactNode) =>
  providers.reduceRight((inner, Outer) => <Outer>{inner}</Outer>, children);
