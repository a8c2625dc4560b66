namespace Tovana.Contents.Exp.E1563;

/// <summary>Remembers what the sunshade looks like. It lives as long as the mission.</summary>
public sealed class ShadeChoice : Component
{
    public ShadeShape Shape { get; set; } = ShadeShape.Leaf;
}
