import { Card, type CardProps } from './Card';

export const FlatCard = (props: CardProps) => <Card {...props} flat />;
