namespace Tovana.Modules.Ulvi.Contents;

/// <summary>Builds roads that are broken.</summary>
public static class RoadPieces
{
    /// <summary>How high the surface of the road lies, and how thick its stones are.</summary>
    public const float Top = -60, Thickness = 190;

    private const int GroundOrder = 5, RewardOrder = 28;
    private const float PiecesAt = -405, RewardAt = 560, Depth = 500;

    private static readonly Color[] s_blocks = [Colors.Red, Colors.Yellow, Colors.Blue, Colors.Purple, Colors.Orange];
    private static readonly Color s_stone = Color.Rgb(0xE3C79B), s_soil = Color.Rgb(0xA8734B), s_grass = Color.Rgb(0x7CC35A);

    /// <summary>Lays the road of a stage, with its gap in the middle.</summary>
    /// <param name="stage">The stage.</param>
    /// <param name="index">Which one it is: each lies behind the one before.</param>
    /// <param name="cuts">The blocks that fill the gap, seen from its middle. They are as high as the road is thick.</param>
    /// <param name="loose">The order in which they lie below the road.</param>
    /// <param name="stray">A block that fits nowhere, if there is one.</param>
    /// <param name="reward">What stands behind the gap.</param>
    /// <param name="rewardHeight">How high it is.</param>
    public static void BrokenRoad(
        this FillTheBrokenRoadWithBlocksStage stage, int index, IReadOnlyList<Shape> cuts, IReadOnlyList<int> loose, Shape? stray, Picture reward, float rewardHeight = 150)
    {
        stage.Node.LocalPosition = new(index * UlviShapeFillToRoadCanvasBase.StageWidth, 0, 0);
        stage.gapWidth = cuts.Max(static cut => cut.Bounds.Right) - cuts.Min(static cut => cut.Bounds.Left);
        stage.Node.Picture(Ground, new(0, Top - (Depth / 2)), Depth, GroundOrder);
        stage.road = stage.Pieces(
            Blocks(cuts, stage.gapWidth, $"blocks {index}"), new(0, Top - (Thickness / 2)), cuts, loose, new(0, PiecesAt), stray is null ? null : (stray, Plain));
        stage.rewardObject = stage.Node.Picture(reward, new(RewardAt, Top + (rewardHeight / 2) - 4), rewardHeight, RewardOrder).Node;
    }

    private static Picture Ground { get; } = Picture.Draw("road", UlviShapeFillToRoadCanvasBase.StageWidth + 6, Depth, static p =>
    {
        var (left, width) = (-(UlviShapeFillToRoadCanvasBase.StageWidth / 2) - 3, UlviShapeFillToRoadCanvasBase.StageWidth + 6);
        p.Fill(Shape.Box(new(left, -Depth / 2, width, Depth)), s_soil);
        for (var i = 0; i < 60; i++)
            p.Fill(Shape.Ellipse(new(left + 10 + (i * 40), (-Depth / 2) + 20 + (i * 97 % 250), 34, 18)), s_soil.Darker(0.1f));
        p.Fill(Shape.Box(new(left, (Depth / 2) - Thickness, width, Thickness)), s_stone.Darker(0.18f));
        for (var row = 0; row < 3; row++)
            for (var x = left - (row % 2 * 60); x < -left; x += 120)
                p.Fill(Shape.Box(new(x + 4, (Depth / 2) - Thickness + 4 + (row * 62), 112, 54), 16), s_stone);
        p.Fill(Shape.Box(new(left, (Depth / 2) - 14, width, 14)), s_grass);
    });

    private static Picture Plain { get; } = Picture.Draw("plain block", 400, Thickness, static p => p.Fill(Shape.Box(new(-200, -Thickness / 2, 400, Thickness)), Colors.Green));

    private static Picture Blocks(IReadOnlyList<Shape> cuts, float width, string name) => Picture.Draw(name, width, Thickness, p =>
    {
        foreach (var (i, cut) in cuts.Index())
        {
            p.Fill(cut, s_blocks[i % s_blocks.Length]);
            p.Within(cut, p => p.Stroke(cut, Color.White.WithAlpha(0.35f), 18));
        }
    });
}
