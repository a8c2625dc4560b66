namespace Tovana.Contents.Math.MO671.Scripts;

/// <summary>A kind of sum.</summary>
/// <param name="typeNumber">What one has to be able to do for it: several kinds may ask for the same.</param>
/// <param name="isHorizontal">Whether it stands in a row; else its numbers stand below each other.</param>
/// <param name="draw">Draws its numbers.</param>
public sealed record TypeData(int typeNumber, bool isHorizontal, bool isPlus, Func<int[]> draw);
