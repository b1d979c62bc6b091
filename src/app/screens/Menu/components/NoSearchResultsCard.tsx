import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { PictureView } from '@components/PictureView';
import { StyleSheet, View } from 'react-native';
import { strings } from '../strings';

interface Props {
  phrase: string;
  onReturn: () => void;
}

export const NoSearchResultsCard = ({ phrase, onReturn }: Props) => (
  <View style={styles.panel}>
    <PictureView source={pictures.no_results} style={styles.picture} />
    <CustomText title center>
      {strings.NO_RESULTS(phrase)}
    </CustomText>
    <CustomText primary center>
      {strings.TRY_SEARCH()}
    </CustomText>
    <DesignSystemButton large primary title={strings.RETURN_TO_CATALOG()} onPress={onReturn} />
  </View>
);

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 16, paddingVertical: 24, paddingHorizontal: 16 },
  picture: { width: 120, height: 120 },
});
