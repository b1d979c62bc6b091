import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { PictureView } from '@components/PictureView';
import { Separator } from '@components/Separator';
import { colors } from '@theme/colors';
import { ownTexts } from '@translations/tables';
import { StyleSheet, View } from 'react-native';

const strings = ownTexts(
  {
    title: '¿Eres mayor de edad?',
    message: 'Para ver estos productos debes tener al menos 18 años.',
    legalAgeConfirm: 'Sí, soy mayor de 18 años',
    legalAgeDeny: 'No, soy menor de edad',
  },
  {
    title: 'É maior de idade?',
    message: 'Para ver estes produtos você deve ter pelo menos 18 anos.',
    legalAgeConfirm: 'Sim, tenho mais de 18 anos',
    legalAgeDeny: 'Não, eu sou menor',
  },
);

interface Props {
  onConfirm: () => void;
  onDeny: () => void;
}

/** Asks whether the customer may buy alcohol. */
export const AgeValidationModal = ({ onConfirm, onDeny }: Props) => (
  <View style={styles.panel}>
    <View style={styles.row}>
      <PictureView source={pictures.legal_age} style={styles.icon} />
      <CustomText bold textProps={{ role: 'heading' }}>
        {strings.TITLE()}
      </CustomText>
    </View>
    <Separator />
    <CustomText center>{strings.MESSAGE()}</CustomText>
    <DesignSystemButton large primary title={strings.LEGAL_AGE_CONFIRM()} onPress={onConfirm} />
    <DesignSystemButton large secondary title={strings.LEGAL_AGE_DENY()} onPress={onDeny} />
  </View>
);

const styles = StyleSheet.create({
  panel: { gap: 16, padding: 24, borderRadius: 10, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  icon: { width: 25, height: 25 },
});
