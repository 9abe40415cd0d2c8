export * from './environments';
export * from './markets';
export * from './registry';
export * from './resolve';
