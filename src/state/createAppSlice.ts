/** Every slice of the store is made with this. */
export { createSlice as createAppSlice } from '@reduxjs/toolkit';
