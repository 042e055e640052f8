// Loading a family of messages is all that it takes. Each is a folder beside this one. Hosts are no server.
import.meta.glob(['../*/**/*.ts', '!../{frame,hosts}/**', '!../**/*.{test,bench,files}.ts'], { eager: true });
