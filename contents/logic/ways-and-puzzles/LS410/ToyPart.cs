namespace Tovana.Contents.Logic.LS410;

/// <summary>A plain part of a toy. The friend names it when it lies in its place, and says where it belongs after a wrong choice.</summary>
internal sealed record ToyPart(Shape Shape, Color Color, string Name, string Hint);
