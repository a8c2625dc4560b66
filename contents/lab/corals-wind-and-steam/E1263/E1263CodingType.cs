namespace Tovana.Contents.Exp.E1263;

/// <summary>The shapes of the blocks. Each stands for a sound, from the lowest to the highest.</summary>
public enum E1263CodingType
{
    None,
    Triangle,
    Rectangle,
    Circle,
    Pentagon,
    Hexagon,
}
