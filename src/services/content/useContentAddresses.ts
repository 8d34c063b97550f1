import { useEffect, useState } from 'react';
import { useLatestOnly } from '../../utils/waiting/useLatestOnly';
import { GetContentUrl } from './contentUrls';

/**
 * Addresses that the operator may have changed, by their names in the content list. Give it a constant table
 * of the configured ones: an address that the list lacks stays as configured.
 */
export function useContentAddresses<Name extends string>(configured: Record<Name, string>) {
  const [addresses, setAddresses] = useState(configured);
  const begin = useLatestOnly();
  useEffect(() => {
    const isCurrent = begin();
    void GetContentUrl(...Object.keys(configured)).then((entries) => {
      if (!isCurrent() || !entries) return;
      const listed = entries.filter(({ ApiListUrl }) => ApiListUrl);
      const changes = Object.fromEntries(listed.map((entry) => [entry.ApiListName, entry.ApiListUrl]));
      setAddresses({ ...configured, ...changes });
    });
  }, [configured, begin]);
  return addresses;
}
