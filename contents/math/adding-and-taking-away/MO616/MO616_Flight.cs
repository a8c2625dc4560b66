namespace Tovana.Contents.Math.MO616;

/// <summary>A saucer flies above its star, and doesn't drop onto it.</summary>
public sealed class MO616_Flight : LoosePiece
{
    public const float Seconds = 1;

    protected override Tween Enter(DropPlace place, Vector3 spot) => Node.MoveTo(place.Node.ToWorld(spot), Seconds).Ease(Ease.InOutQuad);
}
