import { Icon } from '@components/Icon';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { StyleSheet, Text, View } from 'react-native';
import type { TabSettings } from './tabSettings';

const TAB_ICON_SIZE = 24;

interface Props {
  tabSettings: Pick<TabSettings, 'iconName' | 'label'>;
  focused: boolean;
  /** Whether to show a dot, because there is something new in the tab. */
  hasBadge?: boolean;
  onPress: () => void;
}

export const TabBarButton = ({
  tabSettings: { iconName, label },
  focused,
  hasBadge = false,
  onPress,
}: Props) => {
  const color = focused ? colors.basil500 : colors.grey300;
  return (
    <Touchable
      role="tab"
      aria-selected={focused}
      aria-label={label}
      activeOpacity={1}
      onPress={onPress}
      style={styles.button}
    >
      <View>
        <Icon name={iconName} size={TAB_ICON_SIZE} color={color} />
        {hasBadge && <View testID="badge" style={styles.badge} />}
      </View>
      <Text numberOfLines={1} style={[fonts.tabBarLabel, { color }]}>
        {label}
      </Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  // Each tab is as wide as its label, with equal space beside it. If large letters need more space, all tabs shrink.
  button: { flexGrow: 1, flexShrink: 1, minWidth: 0, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: -2,
    right: -4,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.red,
  },
});
