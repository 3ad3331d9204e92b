/** Ignores a promise's rejection: `promise.catch(doNothingAndReturnUndefined)`. */
export function doNothingAndReturnUndefined(): undefined {}
