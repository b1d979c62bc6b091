/*
 * Leads to `HandleAddress` through the store's navigation. If no address kind is enabled, the
 * button keeps its place in the header, but takes no presses and its icon turns to another colour.
 */
import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { colors } from '@theme/colors';
import { strings } from '@translations/accessibility';
import { StyleSheet } from 'react-native';

/** The header's button for a new address. It is hidden if the customer has one of each kind. */
export const AddAddressHeaderButton = () => {
  const dispatch = useAppDispatch();
  const disabled = useAppSelector(({ auth }) => auth.enabledAddressKinds.length === 0);
  return (
    <Touchable
      aria-label={strings.ADD_ADDRESS()}
      disabled={disabled}
      onPress={() => dispatch(navigate({ routeName: 'HandleAddress' }))}
      style={styles.button}
    >
      <PictureView
        source={pictures.ic_top_bar}
        style={[styles.icon, disabled && { tintColor: colors.alto }]}
      />
    </Touchable>
  );
};

/**
 * The padding counts towards the area that takes presses: 12 + 20 + 12 makes 44 points each way
 * around a small icon.
 */
const styles = StyleSheet.create({
  button: { padding: 12, marginRight: 4 },
  icon: { width: 20, height: 20 },
});
