export interface SecurityFlow {
  /** Where the flow returns to when it ends. */
  originSecurityFlowScreenKey: string;
}

export interface PinConfirmation extends SecurityFlow {
  /** A secret: it goes from one screen to the next and nowhere else. */
  pin: string;
}

export interface RouteWith<Params> {
  route: { params: Params };
}
