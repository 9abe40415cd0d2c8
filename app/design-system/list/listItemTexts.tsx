import { Roboto, type RobotoProps } from '../ScaledText';

export function ListItemTitle(props: RobotoProps) {
  return <Roboto numberOfLines={1} {...props} />;
}

/** Close under the title, and its own lines close together. */
export function ListItemSubtitle({ style, ...rest }: RobotoProps) {
  return (
    <Roboto
      size="sm"
      color="gray600"
      numberOfLines={1}
      {...rest}
      style={[{ lineHeight: 20 }, style]}
    />
  );
}
