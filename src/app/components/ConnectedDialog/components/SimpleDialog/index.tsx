import { pictures } from '@assets';
import { CustomDialog } from '@components/CustomDialog';
import { DesignSystemText } from '@components/DesignSystemText';
import { Icon } from '@components/Icon';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { strings } from '@translations/accessibility';
import { StyleSheet, View } from 'react-native';
import type { DialogProps } from '../../types';

/** The dialog for most questions and messages. Only its buttons close it. */
export const SimpleDialog = ({ visible, dialogContent, onCloseDialog }: DialogProps<'simpleDialog'>) => {
  const { title, message, image, iconName, iconSize, iconColor, center = true } = dialogContent;

  const accept = () => {
    if (!dialogContent.shouldForceUpdate) onCloseDialog();
    return dialogContent.onAcceptDialog?.();
  };
  const deny = () => {
    dialogContent.onRejectDialog?.();
    onCloseDialog();
  };

  return (
    <CustomDialog
      visible={visible}
      aria-label={title || message}
      singleAction={!dialogContent.secondAction}
      acceptTitle={dialogContent.acceptText}
      denyTitle={dialogContent.denyText}
      onAcceptDialog={accept}
      onRejectDialog={deny}
    >
      <View style={styles.column}>
        {image && (
          <PictureView source={typeof image === 'string' ? pictures[image] : image} style={styles.image} />
        )}
        {iconName && <Icon name={iconName} size={iconSize} color={iconColor && colors[iconColor]} />}
        {Boolean(title) && (
          <DesignSystemText mHeading center textProps={{ role: 'heading' }}>
            {title}
          </DesignSystemText>
        )}
        {Boolean(message) && (
          <DesignSystemText xsBody center={center} left={!center}>
            {message}
          </DesignSystemText>
        )}
      </View>
      {dialogContent.showCloseIcon && (
        <Touchable aria-label={strings.CLOSE()} hitSlop={12} onPress={deny} style={styles.close}>
          <Icon name="close-outline" size={24} color={colors.grey200} />
        </Touchable>
      )}
    </CustomDialog>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 10 },
  image: { width: 80, height: 80 },
  close: { position: 'absolute', top: 12, right: 12 },
});
