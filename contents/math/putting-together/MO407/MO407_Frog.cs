namespace Tovana.Contents.Math.MO407;

/// <summary>A frog that jumps to its seat wherever on the leaf it is let go.</summary>
public sealed class MO407_Frog : LoosePiece
{
    /// <summary>It sits there when its leaf feels it.</summary>
    private const float Seconds = 0.9f;

    protected override Tween Enter(DropPlace place, Vector3 spot) => Node.MoveTo(place.Node.ToWorld(spot), Seconds);
}
