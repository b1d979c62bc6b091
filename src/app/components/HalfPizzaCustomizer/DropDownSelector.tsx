import { DesignSystemText } from '@components/DesignSystemText';
import { Icon } from '@components/Icon';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  description?: string | null;
  onPress: () => void;
}

/** Shows the selected option, and opens the list of others. */
export const DropDownSelector = ({ title, description, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.field}>
    <View style={styles.texts}>
      <DesignSystemText xsBodyBold textProps={{ numberOfLines: 1 }}>
        {title}
      </DesignSystemText>
      {Boolean(description) && (
        <DesignSystemText xxsBody textProps={{ numberOfLines: 1 }}>
          {description}
        </DesignSystemText>
      )}
    </View>
    <Icon name="chevron-down" size={16} color={colors.success500} />
  </Touchable>
);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.dustyGray,
    borderRadius: 10,
  },
  texts: { flex: 1 },
});
