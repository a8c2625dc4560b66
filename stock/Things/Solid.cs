namespace Tovana.Stock;

/// <summary>The bodies that can be held in a hand.</summary>
public enum Solid
{
    Ball,
    Cube,
    Brick,
    Cylinder,
    Cone,
    Pyramid,
}
