import { DesignSystemText } from '@components/DesignSystemText';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { i18n } from '@translations/i18n';
import { StyleSheet, View } from 'react-native';

/** Stands for a screen that doesn't exist yet: the route's title and nothing else. */
export const UnbuiltScreen = ({ navigation }: ScreenProps) => (
  <View style={styles.screen}>
    <DesignSystemText mHeading center>
      {i18n.has(`app:${navigation.state.name}`)
        ? i18n.t(`app:${navigation.state.name}`)
        : navigation.state.name}
    </DesignSystemText>
  </View>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: colors.white,
  },
});
