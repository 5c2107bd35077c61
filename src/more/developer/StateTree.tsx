import { useState } from 'react';
import { Text } from '@/shared/Text';
import { Touchable } from '@/shared/Touchable';

const sizeOf = (value: object) =>
  Array.isArray(value) ? `[] ${value.length}` : `{} ${Object.keys(value).length}`;

interface Props {
  value: object;
  depth?: number;
}

const Branch = ({ name, value, depth }: { name: string; value: object; depth: number }) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Touchable
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        style={{ minHeight: 32, justifyContent: 'center', paddingLeft: 5 * depth }}
        onPress={() => setOpen(!isOpen)}
      >
        <Text small medium>{`${isOpen ? '-' : '+'} ${name}: ${sizeOf(value)}`}</Text>
      </Touchable>
      {isOpen && <StateTree value={value} depth={depth + 1} />}
    </>
  );
};

/** An object with collapsible fields. */
export const StateTree = ({ value, depth = 0 }: Props) =>
  Object.entries(value).map(([name, inner]) => {
    if (inner === null) return null;
    if (typeof inner === 'object') return <Branch key={name} name={name} value={inner} depth={depth} />;
    return <Text key={name} small style={{ paddingLeft: 5 * depth }}>{`${name}: ${String(inner)}`}</Text>;
  });
