import { navigate } from '@state/nav/actions';
import { colors } from '@theme/colors';
import { StyleSheet } from 'react-native';
import { LandingLoyalty } from '.';

/** Opens the explanation of the points programme in a sheet. */
export const openLandingLoyalty = () =>
  navigate({
    routeName: 'Modal',
    params: {
      content: <LandingLoyalty />,
      wrapperModalProps: { shouldShowClose: true, styleContent: styles.content },
    },
  });

const styles = StyleSheet.create({ content: { borderTopWidth: 1, borderColor: colors.lightGray } });
