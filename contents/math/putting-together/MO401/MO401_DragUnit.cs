namespace Tovana.Contents.Math.MO401;

/// <summary>A bunch of flowers. Each is held by the end of its stem.</summary>
public sealed class MO401_DragUnit : LoosePiece
{
    private const float HomeSeconds = 0.2f;

    public Node[] flowers = [];

    /// <summary>How many they are; out of the way while they are carried.</summary>
    public Node number = null!;

    protected override Tween Homeward(float seconds) => base.Homeward(HomeSeconds);
}
