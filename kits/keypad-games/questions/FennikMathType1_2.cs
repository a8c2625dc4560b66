namespace Tovana.Contents.Math.Fennik;

/// <summary>5 + 8: the first number falls into 3 and 2.</summary>
public sealed class FennikMathType1_2() : MakeTenQuestion(split: 0);
