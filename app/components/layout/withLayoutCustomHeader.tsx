import type { ComponentType } from 'react';

import { Background } from '../views/Background';

/** For screens that bring their own header; both get all of the screen's properties. */
export function withLayoutCustomHeader() {
  return <ContentProps extends object, HeaderProps extends object>(
    Content: ComponentType<ContentProps>,
    Header: ComponentType<HeaderProps>,
  ) =>
    function Screen(props: ContentProps & HeaderProps) {
      return (
        <Background>
          <Header {...props} />
          <Content {...props} />
        </Background>
      );
    };
}
