namespace Tovana.Contents.Math.MN655;

/// <summary>A card with a number that belongs between two signs.</summary>
public sealed class MN655_Slot : LoosePiece
{
    private const float HomeSeconds = 0.2f;

    public int count;

    protected override Tween Homeward(float seconds) => base.Homeward(HomeSeconds);
}
