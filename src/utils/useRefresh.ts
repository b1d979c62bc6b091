import { useState } from 'react';

/** What a list needs so that pulling it down loads it anew. */
export const useRefresh = (load: () => Promise<unknown>) => {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  };
  return { refreshing, onRefresh };
};
