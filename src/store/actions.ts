/** Turns `setApiStatus` into "SET_API_STATUS". */
const typeOf = (name: string) => name.replace(/(?!^)([A-Z])/g, '_$1').toUpperCase();

type Fields = (...values: never[]) => object;

type Creator<Make extends Fields> = ((...values: Parameters<Make>) => ReturnType<Make> & { type: string }) & {
  type: string;
};

/**
 * Makes a slice's action creators from functions that name their fields. A type carries no slice prefix:
 * several slices may answer one type, and "LOGOUT" of any slice signs out all of them.
 */
export function createActions<Table extends Record<string, Fields>>(table: Table) {
  const creators = Object.entries(table).map(([name, fields]) => {
    const type = typeOf(name);
    const create = (...values: never[]) => ({ ...fields(...values), type });
    return [name, Object.assign(create, { type })];
  });
  return Object.fromEntries(creators) as { [Name in keyof Table]: Creator<Table[Name]> };
}

/** The type texts of a set of creators, by creator name. */
export const typesOf = <Table extends Record<string, { type: string }>>(creators: Table) =>
  Object.fromEntries(Object.entries(creators).map(([name, { type }]) => [name, type])) as {
    [Name in keyof Table]: string;
  };
