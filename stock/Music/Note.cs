namespace Tovana.Stock;

/// <summary>One note of a piece; start and length are beats.</summary>
internal sealed record Note(Instrument Instrument, int Pitch, float Start, float Length, float Volume, float Pan);
