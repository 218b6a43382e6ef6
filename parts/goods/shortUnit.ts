/** A product tells once what a box of it holds, "箱（6份）"; beside its other prices "箱" will do. */
export const shortUnit = (unitName: string) => unitName.split('（')[0]
