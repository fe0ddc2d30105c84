export class PortTakenError extends Error {
  constructor(port: number) {
    super(`Port ${port} is taken. Close what uses it, or choose other ports by putting PORT=… before the command.`);
  }
}
