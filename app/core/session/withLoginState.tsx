import type { ComponentType } from 'react';
import { type LoginState, useLoginState } from './loginState';

export function withLoginState<Props extends { loginState: LoginState }>(Component: ComponentType<Props>) {
  return function WithLoginState(props: Omit<Props, 'loginState'> & Partial<Pick<Props, 'loginState'>>) {
    const [loginState] = useLoginState();
    return <Component {...({ loginState, ...props } as Props)} />;
  };
}
