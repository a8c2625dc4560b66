/*
 * Remembers at each drop whether a place refused the piece, and then sends it home in a bow; a
 * piece let go beside every place goes home the base's way.
 */
namespace Tovana.Contents.Math.Polygons;

/// <summary>A shape that the child carries. From a wrong place it hops home.</summary>
public sealed class ShapePiece : LoosePiece
{
    private const float HopHeight = 200;

    private bool _isWrong;

    protected override void OnCreate()
    {
        base.OnCreate();
        Dropped += drop => _isWrong = drop is { IsRight: false, Place: not null };
    }

    protected override Tween Homeward(float seconds)
    {
        if (!_isWrong)
            return base.Homeward(seconds);
        var start = Node.LocalPosition;
        // The bow is 0 at both ends and highest halfway: 150 at a quarter, 200 at a half.
        return Tween.Between(0, 1, seconds, done => Node.LocalPosition = Vector3.Lerp(start, Home, done) + new Vector3(0, HopHeight * 4 * done * (1 - done), 0)).On(Node);
    }
}
