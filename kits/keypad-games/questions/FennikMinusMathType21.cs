namespace Tovana.Contents.Math.Fennik;

/// <summary>7 - 3: the answer is typed at once.</summary>
public sealed class FennikMinusMathType21() : SingleQuestion("-");
