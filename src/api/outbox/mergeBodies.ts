/**
 * Merges a change into a record as the backend does: records inside it are merged key by key, everything else is
 * replaced.
 */
export function mergeBodies<Body extends object>(older: Body | undefined, newer: object): Body {
  const merged: Record<string, unknown> = { ...older };
  for (const [name, value] of Object.entries(newer)) {
    if (value !== undefined) merged[name] = isRecord(value) ? { ...Object(merged[name]), ...value } : value;
  }
  return merged as Body;
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
