const secretName = /password|token|code$|credentials/i;

/** Returns a copy for reports and diagnostics, without the fields that hold passwords, tokens or login codes. */
export function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== 'object' || value === null) return value;
  const open = Object.entries(value).filter(([name]) => !secretName.test(name));
  return Object.fromEntries(open.map(([name, field]) => [name, withoutSecrets(field)]));
}
