using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;
using Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;
using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C0061;

/// <summary>A way over stones to something that Vezo would like.</summary>
/// <param name="Steps">The script that leads there.</param>
public sealed record Trip(Backdrop Ground, IReadOnlyList<ScriptStep> Steps)
{
    public required Wish Wish { get; init; }

    /// <summary>The keys of what he would like, and of what he says when he has it.</summary>
    public required string Task { get; init; }
    public required string Clear { get; init; }

    public Color Stones { get; init; } = Color.Rgb(0xC9C4D6);

    /// <summary>Who looks on.</summary>
    public required IReadOnlyList<SkeletonData> Watchers { get; init; }

    /// <summary>What grows and lies around.</summary>
    public IReadOnlyList<(string Thing, float Height)> Around { get; init; } = [("deciduous tree", 230), ("tulip", 80), ("herb", 70), ("mushroom", 60)];

    /// <summary>Whether there are frames to repeat steps.</summary>
    public bool HasFrames { get; init; }

    /// <summary>What lies in the script already.</summary>
    public IReadOnlyList<ScriptStep> Given { get; init; } = [];

    internal void Lay(C0061_Stage stage, bool isFirst)
    {
        Ground.AddTo(stage.Node);
        stage.AddTiles(_ => WalkPictures.Stone(Stones), Steps);
        stage.AddPawn(Cast.Vezo);
        stage.wish = Wish;
        Wish.Lay(stage);
        stage.Watchers(Watchers);
        stage.Around([.. Around.Take(1).Select(static one => (Pictures.Get(one.Thing), one.Height))]);
        stage.Around([.. Around.Skip(1).Select(static one => (Pictures.Get(one.Thing), one.Height))]);
        var arrows = TileWalkStage.Arrows([.. Steps.SelectMany(static step => step.WriteOut()).Cast<Direction>().Distinct()]);
        stage.AddCoding(HasFrames ? [.. arrows, BlockKind.Repeat()] : [.. arrows]);
        if (Given.Count > 0)
            stage.Give(Given);
        stage.AddHint();
        (stage.task, stage.clear, stage.showsHand, stage.showsArrows) = (Task, Clear, isFirst, true);
    }
}
