namespace Tovana.Contents.Math.Fennik;

/// <summary>9 - 4 - 2: first 9 - 4, then 5 - 2.</summary>
public sealed class FennikMinusMathType22() : MergeQuestion("-");
