namespace Tovana.Stock;

/// <summary>What a living shape has on its skin.</summary>
public enum ShapePattern
{
    Plain,
    Dots,
    Stripes,
    Zigzag,
}
