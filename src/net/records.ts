export * from './generated/records';
