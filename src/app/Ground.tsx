import { useAppSelector } from '@state/hooks';
import { shouldShowLoyalty } from '@state/settings/switches';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * The view below the app's dialogs. It contains all screens, and is blurred behind the invitation to the points'
 * levels.
 */
export const Ground = ({ children }: { children: ReactNode }) => {
  const isBlurred = useAppSelector(
    state => state.dialog.dialogs[0]?.dialogType === 'crustoPointsGuest' && shouldShowLoyalty(state),
  );
  return (
    <View
      role="main"
      // Without this, the native view would come and go with its style, and all screens would be created again.
      collapsable={false}
      style={[styles.ground, isBlurred && styles.blurred]}
    >
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ ground: { flex: 1 }, blurred: { filter: 'blur(3px)' } });
