import type { SecurityFlow } from '@/navigation/screens/security';

export interface PinConfirmation extends SecurityFlow {
  /** A secret: it goes from one screen to the next and nowhere else. */
  pin: string;
}

export interface RouteWith<Params> {
  route: { params: Params };
}
