type Fields = Record<string, unknown>;

/**
 * What came from outside, as its readers count on it: where a value is missing, null or of another kind than the
 * example's, the example's own stands in, also deep inside. Lists lose their empty entries. Fields that the example
 * doesn't name, or where it has null itself, stay as they came.
 *
 *     const { items } = inShape(reply.data, { items: [] as Look[] });
 */
export function inShape<Value>(given: unknown, example: Value): Value {
  if (example === null || example === undefined) return (given ?? example) as Value;
  if (Array.isArray(example)) return Array.isArray(given) ? (given.filter(isPresent) as Value) : example;
  if (typeof example !== 'object') return typeof given === typeof example ? (given as Value) : example;
  const fields = isRecord(given) ? given : {};
  const checked = Object.entries(example).map(([name, usual]) => [name, inShape(fields[name], usual)]);
  return { ...fields, ...Object.fromEntries(checked) };
}

const isPresent = (entry: unknown) => entry !== null && entry !== undefined;
const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
