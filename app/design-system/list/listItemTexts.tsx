import { Roboto, type RobotoProps } from '../ScaledText';

export function ListItemTitle(props: RobotoProps) {
  return <Roboto numberOfLines={1} {...props} />;
}

/** Pulled up, close under the title. */
export function ListItemSubtitle({ style, ...rest }: RobotoProps) {
  return (
    <Roboto
      size="sm"
      color="gray600"
      numberOfLines={1}
      {...rest}
      style={[{ marginTop: -4 }, style]}
    />
  );
}
