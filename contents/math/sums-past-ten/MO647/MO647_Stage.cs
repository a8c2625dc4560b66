namespace Tovana.Contents.Math.MO647.Scripts;

/// <summary>Bricks fill the holes of a wall.</summary>
public sealed class MO647_Stage : FillTenStage
{
    private const float BlinkSeconds = 0.5f;
    private const int Blinks = 2;

    /// <summary>Each hole blinks, and stays bright.</summary>
    protected override void Mark(Node blank) => blank.Get<SpriteRenderer>()!.FadeTo(0, BlinkSeconds).BackAndForth(2 * Blinks);
}
