namespace Tovana.Contents.Math.Fennik;

/// <summary>37 - 14 in columns.</summary>
public sealed class FennikMinusMathType23() : ColumnQuestion("-");
