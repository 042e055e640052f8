// Every family of messages is a file beside this folder; loading it is all that it takes.
import.meta.glob(['../*.ts', '!../*.test.ts'], { eager: true });
