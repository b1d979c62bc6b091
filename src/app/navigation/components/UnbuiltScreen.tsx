/*
 * Shows a route's title in the middle of a blank screen. The title is looked up by the route's
 * name, and the bare name appears if there is no such text. Outside the tabs a button resets the
 * navigation to the home screen, so that the customer isn't stuck.
 */
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { homeTabs, orderTabs } from '@constants/navigationTree';
import { useAppDispatch } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { resetToHome } from '@state/nav/resets';
import { colors } from '@theme/colors';
import { strings } from '@translations/app';
import { i18n } from '@translations/i18n';
import { StyleSheet, View } from 'react-native';

/**
 * On these routes the tab bar already offers a way on, so they get no button.
 */
const tabs = [...homeTabs.routes, ...orderTabs.routes];

/** Stands for a screen that doesn't exist yet: the route's title, and a way on where no tab bar shows. */
export const UnbuiltScreen = ({ navigation }: ScreenProps) => {
  const dispatch = useAppDispatch();
  const { name } = navigation.state;
  return (
    <View style={styles.screen}>
      <DesignSystemText mHeading center>
        {i18n.has(`app:${name}`) ? i18n.t(`app:${name}`) : name}
      </DesignSystemText>
      {!tabs.includes(name) && (
        <DesignSystemButton secondary title={strings.MENU()} onPress={() => dispatch(resetToHome())} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: colors.white,
  },
});
