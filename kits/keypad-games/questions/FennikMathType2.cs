namespace Tovana.Contents.Math.Fennik;

/// <summary>3 + 4 + 3: the first two become 7, and all together are ten.</summary>
public sealed class FennikMathType2() : MergeQuestion("+");
