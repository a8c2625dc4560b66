namespace Tovana.Modules.Ulvi.Contents;

/// <summary>Builds roads that are broken.</summary>
public static class RoadPieces
{
    /// <summary>How high the surface of the road lies, and how thick its stones are.</summary>
    public const float Top = -60, Thickness = 190;

    /// <summary>Where on it the walker finds something.</summary>
    public const float RewardAt = 560;

    private const int GroundOrder = 5, RewardOrder = 28;
    private const float PiecesAt = -405, Depth = 500, Overlap = 6;

    private static readonly Color[] s_blocks = [Colors.Red, Colors.Yellow, Colors.Blue, Colors.Purple, Colors.Orange];

    private static Picture Plain { get; } = Picture.Draw("plain block", 400, Thickness, static p => p.Fill(Shape.Box(new(-200, -Thickness / 2, 400, Thickness)), Colors.Green));

    /// <summary>Lays the road of a stage, with its gap in the middle.</summary>
    /// <param name="stage">The stage.</param>
    /// <param name="index">Which one it is: each lies behind the one before.</param>
    /// <param name="look">What the road is made of.</param>
    /// <param name="blocks">What fills the gap, seen from its middle. Together they are as high as the road is thick.</param>
    /// <param name="loose">The order in which they lie below the road.</param>
    /// <param name="stray">A block that fits nowhere, if there is one.</param>
    public static void BrokenRoad(
        this FillTheBrokenRoadWithBlocksStage stage, int index, RoadLook look, IReadOnlyList<Shape> blocks, IReadOnlyList<int> loose, Shape? stray = null)
    {
        stage.Node.LocalPosition = new(index * UlviShapeFillToRoadCanvasBase.StageWidth, 0, 0);
        stage.gapWidth = blocks.Max(static block => block.Bounds.Right) - blocks.Min(static block => block.Bounds.Left);
        stage.Node.Picture(look.Draw(UlviShapeFillToRoadCanvasBase.StageWidth + Overlap, Depth, Thickness), new(0, Top - (Depth / 2)), Depth, GroundOrder);
        stage.road = stage.Pieces(
            Paint(blocks, stage.gapWidth, $"blocks {index}"), new(0, Top - (Thickness / 2)), blocks, loose, new(0, PiecesAt), stray is null ? null : (stray, Plain));
    }

    /// <summary>Lays something behind the gap. A friend who waits there is set as <see cref="FillTheBrokenRoadWithBlocksStage.rewardObject"/> instead.</summary>
    public static void Reward(this FillTheBrokenRoadWithBlocksStage stage, Picture thing, float height) =>
        stage.rewardObject = stage.Node.Picture(thing, new(RewardAt, Top + (height / 2) - 4), height, RewardOrder).Node;

    private static Picture Paint(IReadOnlyList<Shape> blocks, float width, string name) => Picture.Draw(name, width, Thickness, p =>
    {
        foreach (var (i, block) in blocks.Index())
        {
            p.Fill(block, s_blocks[i % s_blocks.Length]);
            p.Within(block, p => p.Stroke(block, Color.White.WithAlpha(0.35f), 18));
        }
    });
}
