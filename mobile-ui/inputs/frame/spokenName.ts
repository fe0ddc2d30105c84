/** What a screen reader calls a field that opens a picker: "Estado: São Paulo". */
export function spokenName(label: string | undefined, text: string | undefined): string {
  return label === text ? (label ?? '') : [label, text].filter(Boolean).join(': ');
}
