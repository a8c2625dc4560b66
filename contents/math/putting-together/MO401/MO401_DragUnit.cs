namespace Tovana.Contents.Math.MO401;

/// <summary>A bunch of flowers. Each is held by the end of its stem.</summary>
public sealed class MO401_DragUnit : LoosePiece
{
    public Node[] flowers = [];

    /// <summary>How many they are; out of the way while they are carried.</summary>
    public Node number = null!;

    protected override float SecondsHome => 0.2f;
}
