type Fields = Record<string, unknown>;

/**
 * Brings data from outside into the form of an example. Where a value is missing, null or of another type than the
 * example's, the example's own value takes its place, at any depth. Lists lose their empty entries. Fields that the
 * example lacks, or in which it has null, stay as they came.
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
