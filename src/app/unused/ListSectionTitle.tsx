import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { useFadingOut } from '@components/PizzaCustomizer/useFadingOut';
import { Separator } from '@components/Separator';
import { fonts } from '@theme/fonts';
import { StyleSheet } from 'react-native';

interface Props {
  title: string;
  /** The message if a choice is missing. */
  error?: string;
  /** Whether to show that message. */
  invalid?: boolean;
}

/** The title of a list of options, with a line for an error. */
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
