namespace Tovana.Contents.Math.Fennik;

/// <summary>23 + 14 in columns.</summary>
public sealed class FennikPlusMathType_23() : ColumnQuestion("+");
