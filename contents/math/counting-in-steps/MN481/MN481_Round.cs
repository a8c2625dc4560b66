namespace Tovana.Contents.Math.MN481;

/// <summary>What is drawn in a stage, and where.</summary>
/// <param name="At">Where its feet will be.</param>
/// <param name="First">The number of the first dot.</param>
/// <param name="Last">The number of the last one.</param>
/// <param name="Friend">Who looks on.</param>
/// <param name="Amidst">Where the friend stands until the drawing is finished.</param>
public sealed record MN481_Round(Backdrop Where, SkeletonData Figure, Vector2 At, float Height, int First, int Last, uint Color, SkeletonData Friend, Vector2 Amidst, MN481_Lines Lines)
{
    private const float FriendHeight = 175, LargestDot = 80, ShareOfDots = 0.78f;

    /// <summary>Puts all of it into a stage.</summary>
    /// <param name="look">What the dots lie on, if they aren't round.</param>
    public void AddTo(MN481_DrawingStage stage, int step, Picture? look = null)
    {
        Where.AddTo(stage.Node);
        stage.lines = Lines;
        stage.drawing = stage.Node.Figure(Figure, At, height: Height, order: 5);
        var way = DotWay.Around([.. Silhouette.Of(Figure, stage.drawing.Size).Select(point => point + At)], Last - First + 1);
        var apart = way.Zip(way.Skip(1), Vector2.Distance).Sum() / (Last - First);
        stage.dotController = DotPath.Add(stage.Node, way, First, step, MathF.Min(LargestDot, apart * ShareOfDots), Engine.Color.Rgb(Color), look);
        stage.character = stage.Node.Figure(Friend, Amidst, height: FriendHeight, order: 60);
        stage.fx_stageClear = stage.Node.Effect(Particles.Confetti);
    }
}
