namespace Tovana.Modules.Common.Fennik;

/// <summary>The numbers of a sum, in the order in which they are asked for. The third is 0 where there are only two.</summary>
public readonly record struct MathQuestion(int First, int Second, int Third = 0);
