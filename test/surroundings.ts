import type { ReceivedFields } from '../src/net/generated/received';
import type { Server } from './server';

const nothing = () => ({
  icons: new Map<number, ReceivedFields['GC_YUNYING_UPDATE']['icon']>(),
  systems: new Map<number, ReceivedFields['GC_ROLESYSTEM_QUERY']['systems'][number]>(),
});

/** The events around the city and the systems, by their ids, as a client knows them who has heard this after what is `known`. */
export function surroundings(told: Server['told'], known = nothing()) {
  const { icons, systems } = known;
  const hearing: { [K in keyof ReceivedFields]?: (fields: ReceivedFields[K]) => void } = {
    GC_YUNYING_LIST(list) {
      icons.clear();
      for (const icon of list.icons) icons.set(icon.id, icon);
    },
    GC_YUNYING_UPDATE: ({ icon }) => void icons.set(icon.id, icon),
    GC_YUNYING_DEL: ({ iconId }) => void icons.delete(iconId),
    GC_ROLESYSTEM_QUERY(list) {
      for (const system of list.systems) systems.set(system.id, system);
    },
  };
  for (const [name, fields] of told) hearing[name]?.(fields as never);
  return known;
}
