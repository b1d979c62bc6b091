import { useState } from 'react';

/** Returns a list's properties for reloading it by pulling down. */
export const useRefresh = (load: () => Promise<unknown>) => {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  };
  return { refreshing, onRefresh };
};
