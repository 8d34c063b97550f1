const underWay = new Map<string, Promise<unknown>>();

/** Whoever asks for the same while a request is under way shares its answer. */
export function askOnce<T>(name: string, ask: () => Promise<T>): Promise<T> {
  const request = (underWay.get(name) as Promise<T>) ?? ask().finally(() => underWay.delete(name));
  underWay.set(name, request);
  return request;
}
