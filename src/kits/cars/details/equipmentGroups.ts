import type { Equipment } from '@/api/records';

export interface EquipmentGroup {
  name: string;
  items: Equipment[];
}

/** In the order in which the list names them. A group that holds optional equipment only is left out. */
export function equipmentGroups(equipments: Equipment[]): EquipmentGroup[] {
  const names = [...new Set(equipments.map(({ group }) => group))];
  return names
    .map((name) => ({ name, items: equipments.filter(({ group }) => group === name) }))
    .filter(({ items }) => items.some(({ availability }) => availability === 'Standard'));
}
