/*
 * Shows a card with a picture, a text and one button, for two cases: there are no orders, or they
 * couldn't be loaded. isError switches text, button title and handler together, so that the button
 * does what it says.
 */
import { pictures } from '@assets';
import { Card } from '@components/Card';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { PictureView } from '@components/PictureView';
import { strings } from '@translations/orders';
import { StyleSheet } from 'react-native';

interface Props {
  /**
   * Shown only without an error; otherwise a fixed text takes its place.
   */
  message: string;
  /**
   * Runs on the button titled GO_TO_MENU, so it should lead there.
   */
  onAction: () => unknown;
  /** Whether the orders couldn't be loaded. */
  isError: boolean;
  /**
   * Runs in place of onAction on the retry button.
   */
  onErrorAction: () => unknown;
}

/** The message in place of an empty list of orders. */
export const NoOrdersCard = ({ message, onAction, isError, onErrorAction }: Props) => (
  <Card style={styles.card}>
    <PictureView source={pictures.ic_chef_no_orders} style={styles.picture} />
    <CustomText bold center>
      {isError ? strings.ON_ERROR_ORDER() : message}
    </CustomText>
    <DesignSystemButton
      large
      primary
      title={isError ? strings.RETRY() : strings.GO_TO_MENU()}
      onPress={isError ? onErrorAction : onAction}
      style={styles.button}
    />
  </Card>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 16, margin: 16, padding: 24 },
  picture: { width: 150, height: 150 },
  button: { width: '100%' },
});
