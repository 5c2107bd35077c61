import { getNullableType, isListType, Kind, parse, type OperationDefinitionNode } from 'graphql';
import { buildCompanySchema } from '../graphql/schema';
import { textIn } from '../request';

let schema: ReturnType<typeof buildCompanySchema> | undefined;

/** An answer without data: empty lists and null. */
export const nothingFor = (body: unknown) => {
  schema ??= buildCompanySchema();
  const operation = parse(textIn(body, 'query')).definitions.find(
    (one): one is OperationDefinitionNode => one.kind === Kind.OPERATION_DEFINITION,
  );
  const root = operation?.operation === 'mutation' ? schema.getMutationType() : schema.getQueryType();
  const fields = operation?.selectionSet.selections.filter(one => one.kind === Kind.FIELD) ?? [];
  const data = fields.map(({ name, alias }) => {
    const type = root?.getFields()[name.value]?.type;
    return [alias?.value ?? name.value, type && isListType(getNullableType(type)) ? [] : null];
  });
  return { data: Object.fromEntries(data) };
};
