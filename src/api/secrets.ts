const secretName = /password|token|code$|credentials/i;

/** A copy for reports and diagnostics: fields that hold passwords, tokens or login codes are left out. */
export function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== 'object' || value === null) return value;
  const open = Object.entries(value).filter(([name]) => !secretName.test(name));
  return Object.fromEntries(open.map(([name, field]) => [name, withoutSecrets(field)]));
}
