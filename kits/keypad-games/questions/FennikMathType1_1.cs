namespace Tovana.Contents.Math.Fennik;

/// <summary>8 + 5: the second number falls into 2 and 3.</summary>
public sealed class FennikMathType1_1() : MakeTenQuestion(split: 1);
