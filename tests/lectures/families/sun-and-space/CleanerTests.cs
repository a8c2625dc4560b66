using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Contents.Exp;
using Tovana.Contents.Exp.E1662;
using Tovana.Modules.Common.Sequences;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A cleaner for space that the child builds with sticky pads.</summary>
public sealed class CleanerTests : IDisposable
{
    private readonly LectureRun _run = new(new E1662Scene());

    private static E1662Game3? Building => Game.Current.Scenes.FindAll<E1662Game3>().FirstOrDefault(static stage => stage.Node.IsActive);

    private static PartPlace[] Pads => [.. Building?.hero.Node.FindAll<PartPlace>().Where(static place => place.Part.Name == "sticky pad") ?? []];

    public void Dispose() => _run.Dispose();

    [Fact]
    public void EqualPadsComeInAnyOrder()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        var robot = new Robot(_run.Game, PlayStyle.Right);
        robot.PlayUntil(static () =>
        {
            // Whatever the robot has chosen.
            Game.Current.Scenes.Find<ChosenTool>()?.Kind = SpaceTool.Pads;
            return Building is { Interact.CanInteract: true } && Pads is [{ Room: 1 }, ..];
        });
        var pad = Building!.Node.FindAll<LoosePiece>().Single(static piece => piece.Node.IsActive && piece.Place is null);
        _run.Game.Carry(pad.Node, Pads[2].Node.ExGetSeenMiddle());
        Assert.Equal([0, 0, 1], Pads.Select(static place => place.Pieces.Count));
        var stage = Building;
        robot.PlayUntil(() => stage.IsCompleted);
        Assert.Empty(_run.Failures);
    }
}
