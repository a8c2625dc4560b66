namespace Tovana.Contents.Math.MO616;

/// <summary>A saucer flies above its star, and doesn't drop onto it.</summary>
public sealed class MO616_Flight : LoosePiece
{
    public const float Seconds = 1;

    /// <summary>It flies no lower than where it waits.</summary>
    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        Node.LocalPosition = Node.LocalPosition with { Y = MathF.Max(Node.LocalPosition.Y, Home.Y) };
    }

    protected override Tween Enter(DropPlace place, Vector3 spot) => Node.MoveTo(place.Node.ToWorld(spot), Seconds).Ease(Ease.InOutQuad);
}
