import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { PictureView, type SourceModel } from '@components/PictureView';
import { withLoader } from '@components/withLoader';
import { colors } from '@theme/colors';
import { verticalScale } from '@theme/scaling';
import { strings } from '@translations/home';
import { StyleSheet, View } from 'react-native';

export interface ErrorStateProps {
  asset?: SourceModel;
  title?: string;
  description?: string | null;
  acceptText?: string;
  /** Runs when the button is pressed; null or false hides the button. */
  handleError?: (() => unknown) | null | false;
  /** Whether to show a spinner in place of the message. */
  loading?: boolean;
}

const DEFAULT_TITLE = strings.ERROR_TITLE();
const DEFAULT_ACCEPT_TEXT = strings.TRY_AGAIN();

/** The message in place of a list that is empty or couldn't be loaded. */
export const ErrorState = withLoader<ErrorStateProps>(({ loading }) => loading)(
  ({
    asset = pictures.ic_error_warning,
    title = DEFAULT_TITLE,
    description,
    acceptText = DEFAULT_ACCEPT_TEXT,
    handleError = () => undefined,
  }) => (
    <View style={styles.panel}>
      <PictureView source={asset} style={styles.picture} />
      <CustomText title center style={styles.title}>
        {title}
      </CustomText>
      {Boolean(description) && (
        <CustomText primary center style={styles.description}>
          {description}
        </CustomText>
      )}
      {handleError && (
        <DesignSystemButton large primary title={acceptText} onPress={handleError} style={styles.button} />
      )}
    </View>
  ),
);

const styles = StyleSheet.create({
  panel: {
    flex: 0.8,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: colors.white,
  },
  picture: { width: verticalScale(150), height: verticalScale(150) },
  title: { marginTop: 27 },
  description: { marginTop: 12 },
  button: { width: '100%', marginTop: 32 },
});
