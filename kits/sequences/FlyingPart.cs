namespace Tovana.Modules.Common.Sequences;

/// <summary>A part that takes its time on the way to its place, whether it was carried there or only tapped.</summary>
public sealed class FlyingPart : LoosePiece
{
    public float seconds;

    protected override Tween Enter(DropPlace place, Vector3 spot)
    {
        var start = Node.Position;
        // Its place may move.
        return Tween.Between(0, 1, seconds, done => Node.Position = place.IsAlive ? Vector3.Lerp(start, place.Node.ToWorld(spot), done) : Node.Position).On(Node);
    }
}
