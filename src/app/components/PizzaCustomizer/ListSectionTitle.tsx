import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { Separator } from '@components/Separator';
import { fonts } from '@theme/fonts';
import { StyleSheet } from 'react-native';
import { useFadingOut } from './useFadingOut';

interface Props {
  title: string;
  /** What is missing in the list. */
  error?: string;
  /** Shows the error. */
  invalid?: boolean;
}

/** The title of a list to choose from, with a line that leaves room for what is wrong. */
export const ListSectionTitle = ({ title, error, invalid = false }: Props) => {
  const { isShown, opacity } = useFadingOut(invalid && Boolean(error));
  return (
    <Separator
      text={title}
      textStyle={fonts.orderBuilderCategory}
      rightComponent={() => (
        <LiveRegion>
          {isShown && (
            <CustomText animated error style={[styles.error, { opacity }]}>
              {error}
            </CustomText>
          )}
        </LiveRegion>
      )}
    />
  );
};

const styles = StyleSheet.create({ error: { marginLeft: 10 } });
