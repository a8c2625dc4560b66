namespace Tovana.Contents.Math.Fennik;

/// <summary>3 + 4: the answer is typed at once.</summary>
public sealed class FennikPlusMathType_21() : SingleQuestion("+");
