namespace Tovana.Contents.Math.Fennik;

/// <summary>3 + 4 + 2: first 3 + 4, then 7 + 2.</summary>
public sealed class FennikPlusMathType_22() : MergeQuestion("+");
