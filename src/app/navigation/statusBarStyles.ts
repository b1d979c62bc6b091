import { isIos } from '@constants/device';
import type { RouteName } from '@constants/routes';
import { colors } from '@theme/colors';
import type { StatusBarProps } from 'react-native';

const transparentStatusBar: StatusBarProps = {
  barStyle: 'dark-content',
  backgroundColor: 'rgba(255, 255, 255, 0.6)',
  translucent: true,
};

const whiteStatusBar: StatusBarProps = { barStyle: 'dark-content', backgroundColor: colors.white };

const greenStatusBar: StatusBarProps = {
  barStyle: 'light-content',
  backgroundColor: colors.oceanGreenDark,
  animated: isIos,
};

export const statusBarStyles: Partial<Record<RouteName, StatusBarProps>> & { default: StatusBarProps } = {
  Login: transparentStatusBar,
  EnterAddress: transparentStatusBar,
  SignUp: transparentStatusBar,
  Menu: greenStatusBar,
  default: whiteStatusBar,
};
