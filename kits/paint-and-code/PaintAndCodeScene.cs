using EPhase = Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint.PlavoCodingPaint_CodingStage.EPhase;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>A lecture in which a painting becomes a pattern, and a script puts it on somebody.</summary>
public abstract class PaintAndCodeScene : CodingScene
{
    private const int ButtonOrder = 450, Patterns = 4;
    private const float ButtonSize = 168, IconSize = 78;

    private static readonly Vector2 s_belowRetry = new(132, 132 + ButtonSize + 20);

    /// <summary>How clothes look on a block, which are put on white: white ones couldn't be seen there.</summary>
    public static Color Undyed { get; } = Color.Rgb(0xCBD6E4);

    /// <summary>Lays out what all stages share. The change between two is as white as the flash of the camera.</summary>
    protected LectureScene<TEntry, PlavoCodingPaint_ShareData, StageBase> Begin<TEntry>() where TEntry : PlavoCodingPaint_Entry, new()
    {
        var scene = new LectureScene<TEntry, PlavoCodingPaint_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.White);
        scene.Share.AddPhotoLight();
        var corner = new Node("back to painting", scene.Entry.Node);
        corner.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(-1, 1), s_belowRetry));
        var look = corner.Picture(DrawButton, Vector2.Zero, ButtonSize, ButtonOrder);
        // Nearer than the curtain of a stage.
        look.SortingLayer = SortingLayers.Foreground;
        var button = look.Node;
        button.Area(new(ButtonSize));
        scene.Share.drawButton = button.Add<ClickableObject>();
        return scene;
    }

    /// <summary>The two halves of the stage: a page with crayons, and the place where the models are.</summary>
    protected static void AddPhases<TPaint, TCoding>(PlavoCodingPaint_CodingStage stage, PlavoCodingPaint_ShareData share, Action<TCoding> build)
        where TPaint : PlavoCodingPaint_PaintPhase, new()
        where TCoding : PlavoCodingPaint_CodingPhase, new() =>
        AddPhases<TPaint, TCoding>(
            stage,
            paint =>
            {
                share.paintController = paint.Node.PaintingDesk(place: Backdrops.PatternDesk);
                share.patternTextureManager.Setup(share.paintController.PaintManager);
            },
            build);

    /// <summary>Two halves of which the lecture builds both: what is painted needn't be a page.</summary>
    protected static void AddPhases<TPaint, TCoding>(PlavoCodingPaint_CodingStage stage, Action<TPaint> buildPaint, Action<TCoding> buildCoding)
        where TPaint : PlavoCodingPaint_Phase, new()
        where TCoding : PlavoCodingPaint_CodingPhase, new()
    {
        var paint = new Node("painting", stage.Node).Add<TPaint>();
        buildPaint(paint);
        var coding = new Node("coding", stage.Node).Add<TCoding>();
        buildCoding(coding);
        stage.phaseObjectDict = new() { [EPhase.Paint] = paint, [EPhase.Coding] = coding };
    }

    /// <summary>The block that prints the painting.</summary>
    protected static BlockKind PatternBlock(Enum command) => BlockKind.Choice<PlavoCodingPaint_PatternCommandBlock>(
        command, Colors.Purple, [.. Enumerable.Range(0, Patterns).Select(static i => ((Enum)PlavoCodingPaint_CodingStage.SelectedNumberToPatternType(i), Things.Key("", Colors.Purple.Lighter(0.6f))))]);

    /// <summary>Shows the patterns to choose from, as the painting makes them. The blocks come first.</summary>
    protected static void AddPatternChoices(PlavoCodingStage stage, PlavoCodingPaint_ShareData share, Enum command)
    {
        foreach (var (i, button) in stage.commandBlockSelectPanelDict[command].buttons.Index())
            new Node("pattern", button.Node).Add<SpriteRenderer>(icon =>
            {
                icon.Sprite = share.patternTextureManager.GetPatternSprite(PlavoCodingPaint_CodingStage.SelectedNumberToPatternType(i), IconSize);
                (icon.SortingLayer, icon.SortingOrder) = (SortingLayers.Object, 2);
            });
    }

    /// <summary>Somebody who looks on from the left edge of the screen; at a desk the feet are below it.</summary>
    protected static SkeletonRenderer Onlooker(Node parent, SkeletonData friend, float size, float feet, int order)
    {
        var corner = new Node("corner", parent);
        corner.Add<AtEdge>(edge => (edge.Side, edge.Distance) = (new(-1, -1), new(150 * size, feet)));
        return corner.Figure(friend, default, size, order);
    }

    private static Picture DrawButton { get; } = Picture.Draw("draw button", ButtonSize, ButtonSize, static p =>
    {
        p.Fill(Shape.Circle(ButtonSize / 2), Color.White);
        p.Solid(Shape.Circle((ButtonSize / 2) - 9), Colors.Purple, 10);
        p.At(Craft.Turned(4, 2, -38, 0.34f), static p => p.Draw(Things.Brush(Colors.Yellow), Rect.Around(Vector2.Zero, new(110, 380))));
    });
}
