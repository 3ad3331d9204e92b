/** The rejection handler of promises whose failure is to be ignored. */
export function doNothingAndReturnUndefined(): undefined {}
