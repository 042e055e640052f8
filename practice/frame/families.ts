// Every family of messages is a folder beside this one; loading it is all that it takes.
import.meta.glob(['../*/index.ts', '!../frame/index.ts'], { eager: true });
