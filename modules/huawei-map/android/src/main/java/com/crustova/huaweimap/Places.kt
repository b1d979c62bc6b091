package com.crustova.huaweimap

import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record
import expo.modules.kotlin.types.OptimizedRecord

@OptimizedRecord
class Position(
  @Field val latitude: Double = 0.0,
  @Field val longitude: Double = 0.0
) : Record

@OptimizedRecord
class Pin(
  @Field val latitude: Double = 0.0,
  @Field val longitude: Double = 0.0,
  /** The address of its picture; the plain pin when left out. */
  @Field val image: String? = null,
  /** Its middle lies on the place; a pin stands above it. */
  @Field val isDisc: Boolean = false
) : Record
