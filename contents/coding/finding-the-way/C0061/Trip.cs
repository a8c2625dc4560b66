using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C0061;

/// <summary>A way over stones to something that Vezo would like.</summary>
/// <param name="Steps">The script that leads there.</param>
public sealed record Trip(Backdrop Ground, IReadOnlyList<ScriptStep> Steps)
{
    private const float SmallThing = 70;

    public required Wish Wish { get; init; }

    /// <summary>The keys of what he would like, and of what he says when he has it.</summary>
    public string Task { get; init; } = "";
    public string Clear { get; init; } = "";

    /// <summary>The key of what comes first, and what then: said when the script begins with something else.</summary>
    public string Order { get; init; } = "";

    public Color Stones { get; init; } = Color.Rgb(0xC9C4D6);

    /// <summary>Who looks on.</summary>
    public required IReadOnlyList<SkeletonData> Watchers { get; init; }

    /// <summary>What stands around, and what grows or lies between.</summary>
    public IReadOnlyList<(Picture Look, float Height)> Around { get; init; } = [(Pictures.Get("deciduous tree"), 260), (Things.Hive(), 170), (Pictures.Get("deciduous tree"), 220)];
    public IReadOnlyList<string> Strewn { get; init; } = ["tulip", "herb", "mushroom", "sunflower"];

    /// <summary>How many times the frame that lies there already does what the child lays into it. At 0 there is none.</summary>
    public int Rounds { get; init; }

    /// <summary>Whether the hand shows at once how it is done.</summary>
    public bool IsNew { get; init; }

    internal void Lay(C0061_Stage stage)
    {
        Ground.AddTo(stage.Node);
        stage.AddTiles(_ => WalkPictures.Stone(Stones), Steps);
        stage.AddPawn(Cast.Vezo);
        stage.wish = Wish;
        Wish.Lay(stage);
        stage.Watchers(Watchers);
        stage.Around(Around);
        stage.Strew([.. Strewn.Select(static (thing, i) => (Pictures.Get(thing), SmallThing + (i % 2 * 20f)))]);
        var arrows = TileWalkStage.Arrows([.. Steps.WriteOut().Cast<Direction>().Distinct()]);
        var frames = Steps.Where(static step => step.Command is Loop.Repeat).Take(1).Select(_ => BlockKind.Repeat() with { IsInPalette = Rounds == 0 });
        stage.AddCoding([.. arrows, .. frames]);
        if (Rounds > 0)
            stage.Give(ScriptStep.Repeat(Rounds));
        stage.AddHint();
        (stage.task, stage.clear, stage.order, stage.showsHand, stage.showsArrows) = (Task, Clear, Order, IsNew, true);
        stage.praisesFrame = Steps is [{ Inside.Count: > 0 }];
    }
}
