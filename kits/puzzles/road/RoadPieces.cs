namespace Tovana.Modules.Ulvi.Contents;

/// <summary>Builds roads that are broken.</summary>
public static class RoadPieces
{
    /// <summary>How high the surface of the road lies, and how thick its stones are.</summary>
    public const float Top = -60, Thickness = 190;

    private const int GroundOrder = 5, RewardOrder = 28;
    private const float RewardAt = 560, PiecesAt = -405, Depth = 500, Overlap = 6;

    /// <summary>Adds the next part of the way, and what is said there.</summary>
    public static void Road<TShare>(this LectureScene<BasicEntry, TShare, StageBase> scene, RoadTalk talk, Action<FillTheBrokenRoadWithBlocksStage> build)
        where TShare : RoadTrip, new()
    {
        var index = scene.Share.Talks.Count;
        scene.Share.Talks.Add(talk);
        scene.Stage<FillTheBrokenRoadWithBlocksStage>(stage =>
        {
            stage.Node.LocalPosition = new(index * UlviShapeFillToRoadCanvasBase.StageWidth, 0, 0);
            (stage.taskKey, stage.useFirstGuide) = (talk.Task, index == 0);
            build(stage);
        });
    }

    /// <summary>Lays the road of a stage, with its gap in the middle.</summary>
    /// <param name="stage">The stage.</param>
    /// <param name="look">What the road is made of.</param>
    /// <param name="blocks">What fills the gap, seen from its middle. Together they are as high as the road is thick.</param>
    /// <param name="loose">All of them, in the order of <paramref name="turns"/>. The strays are counted on.</param>
    /// <param name="strays">Blocks that fit nowhere.</param>
    /// <param name="turns">How far each is turned as it lies there, in degrees, in the same order. The right hole turns it back.</param>
    public static void BrokenRoad(
        this FillTheBrokenRoadWithBlocksStage stage, RoadLook look, IReadOnlyList<Shape> blocks, IReadOnlyList<int> loose,
        IReadOnlyList<Shape>? strays = null, IReadOnlyList<float>? turns = null)
    {
        stage.gapWidth = blocks.Max(static block => block.Bounds.Right) - blocks.Min(static block => block.Bounds.Left);
        stage.Node.Picture(look.Draw(UlviShapeFillToRoadCanvasBase.StageWidth + Overlap, Depth, Thickness), new(0, Top - (Depth / 2)), Depth, GroundOrder);
        Shape[] all = [.. blocks, .. strays ?? []];
        var paints = all.Select((block, i) => look.Blocks[Array.FindIndex(all, other => other.QuartersTo(block) is not null) % look.Blocks.Count]).ToArray();
        stage.road = stage.Pieces(
            Paint("blocks", [.. blocks.Zip(paints)]), new(0, Top - (Thickness / 2)), blocks, loose, new(0, PiecesAt),
            [.. all.Zip(paints).Skip(blocks.Count).Select((stray, i) => (stray.First, Paint($"stray {i}", stray)))]);
        if (turns is not null)
            stage.Turn([.. loose.Select(i => all[i])], turns);
        stage.loose = loose;
        (UlviObject, Shape)[] forms = [.. stage.interactionObjects.Zip(loose, (block, i) => (block, all[i]))];
        foreach (var hole in stage.road.gaps)
        {
            hole.TakesEqualOnes(forms);
            // Where some turn above the gap, all stop there.
            hole.Turns = turns is not null;
        }
    }

    /// <summary>Lays something behind the gap; most pictures have a small margin below. A friend who waits there is set as <see cref="FillTheBrokenRoadWithBlocksStage.rewardObject"/> instead.</summary>
    public static void Reward(this FillTheBrokenRoadWithBlocksStage stage, Picture thing, float height) =>
        stage.rewardObject = stage.Node.Picture(thing, new(RewardAt, Top + (height * 0.43f)), height, RewardOrder).Node;

    private static void Turn(this FillTheBrokenRoadWithBlocksStage stage, IReadOnlyList<Shape> forms, IReadOnlyList<float> turns)
    {
        foreach (var (block, degrees) in stage.interactionObjects.Zip(turns))
            block.Node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, degrees * MathF.PI / 180);
        stage.LayInRow([.. forms.Zip(turns, static (form, degrees) => form.Upright(degrees).Bounds.Width)]);
    }

    private static Picture Paint(string name, params IReadOnlyList<(Shape Block, Color Color)> blocks)
    {
        // Seen from the middle of the gap, which is the middle of the picture.
        var half = blocks.Max(static block => MathF.Max(-block.Block.Bounds.Left, block.Block.Bounds.Right));
        return Picture.Draw(name, 2 * half, Thickness, p =>
        {
            foreach (var (block, color) in blocks)
            {
                p.Fill(block, color);
                p.Within(block, p => p.Stroke(block, Color.White.WithAlpha(0.35f), 18));
            }
        });
    }
}
