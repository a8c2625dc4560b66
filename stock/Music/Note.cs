namespace Tovana.Stock;

/// <summary>One note of a piece; start and length are beats.</summary>
internal readonly record struct Note(Instrument Instrument, int Pitch, float Start, float Length, float Volume, float Pan);
