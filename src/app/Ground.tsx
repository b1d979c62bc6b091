import { useAppSelector } from '@state/hooks';
import { shouldShowLoyalty } from '@state/settings/switches';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** What the app's dialogs stand on: all its screens, blurred under the invitation to the points' levels. */
export const Ground = ({ children }: { children: ReactNode }) => {
  const isBlurred = useAppSelector(
    state => state.dialog.dialogs[0]?.dialogType === 'crustoPointsGuest' && shouldShowLoyalty(state),
  );
  return (
    <View
      role="main"
      // A view that comes and goes with its style would make the screens anew.
      collapsable={false}
      style={[styles.ground, isBlurred && styles.blurred]}
    >
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ ground: { flex: 1 }, blurred: { filter: 'blur(3px)' } });
