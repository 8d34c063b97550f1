/** Back ends write a set flag as true, 1, "1", "true" or "True", some inside a one-element list. */
export function isTrue(value: unknown): boolean {
  const plain = Array.isArray(value) ? value[0] : value;
  return plain === 1 || plain === '1' || String(plain).toLowerCase() === 'true';
}
