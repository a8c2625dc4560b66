namespace Tovana.Contents.Math.MS401;

/// <summary>A raindrop that falls to the ground and leaves a dot.</summary>
public sealed class MS401_WaterDrop : Component
{
    private const float Height = 118, DotSize = 70, FallWay = 90, FallSeconds = 0.22f, SpreadSeconds = 0.6f, Quiver = 1.08f, QuiverSeconds = 0.9f;

    private Node _drop = null!, _dot = null!, _ring = null!;

    public static MS401_WaterDrop Add(Node piece, Color color) => piece.Add<MS401_WaterDrop>(own =>
    {
        own._drop = piece.Picture(WaterDrops.Drop(color), default, Height, order: 30).Node;
        own._dot = piece.Picture(WaterDrops.Dot(color), default, DotSize, order: 12).Node;
        own._ring = piece.Picture(WaterDrops.Ring, default, 120, order: 11).Node;
        own._dot.IsSwitchedOn = own._ring.IsSwitchedOn = false;
    });

    public async Task Fall()
    {
        _drop.LocalPosition = new(0, FallWay, 0);
        await _drop.MoveLocalYTo(0, FallSeconds).Ease(Ease.InQuad).Finished(Lifetime.Token);
        (_drop.IsSwitchedOn, _dot.IsSwitchedOn, _ring.IsSwitchedOn) = (false, true, true);
        _dot.ScaleTo(1, SpreadSeconds).From(new Vector3(0.2f, 0.2f, 1)).Ease(Ease.OutElastic);
        _ring.ScaleTo(2, SpreadSeconds).From(new Vector3(0.4f, 0.4f, 1));
        _ring.ExFadeActive(false, SpreadSeconds);
        await Wait.Seconds(SpreadSeconds, Lifetime.Token);
        // It is still water.
        _dot.ScaleTo(Quiver, QuiverSeconds).Ease(Ease.InOutSine).BackAndForth();
    }
}
