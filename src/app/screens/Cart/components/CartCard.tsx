import { Card } from '@components/Card';
import { DesignSystemText } from '@components/DesignSystemText';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

/** The frame of a section of the checkout. */
export const CartCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card style={styles.card}>
    <DesignSystemText sHeading textProps={{ role: 'heading' }}>
      {title}
    </DesignSystemText>
    {children}
  </Card>
);

const styles = StyleSheet.create({ card: { padding: 16 } });
