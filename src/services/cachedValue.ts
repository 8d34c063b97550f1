type Store<Key> = {
  getItem: (key: Key) => Promise<string | null>;
  setItem: (key: Key, text: string) => Promise<void>;
  removeItem: (key: Key) => Promise<void>;
};

/** A stored text with its copy in memory; an empty copy leads to the storage. */
export function cachedValue<Key>(store: Store<Key>, key: Key) {
  let copy: string | null = null;
  let changes = 0;
  let isKnownEmpty = false;

  return {
    async read() {
      if (copy) return copy;
      const changesBefore = changes;
      const stored = await store.getItem(key);
      // A value written or cleared meanwhile is newer than what was read.
      if (changes === changesBefore) {
        copy = stored;
        isKnownEmpty = !stored;
      }
      return copy;
    },
    /** For those who can't wait: whether the value is known to be empty. */
    isKnownEmpty: () => isKnownEmpty,
    write(text: string) {
      changes += 1;
      copy = text;
      isKnownEmpty = !text;
      return store.setItem(key, text);
    },
    clear() {
      changes += 1;
      copy = null;
      isKnownEmpty = true;
      return store.removeItem(key);
    },
  };
}
