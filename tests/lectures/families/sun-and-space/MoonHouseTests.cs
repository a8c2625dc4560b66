using Tovana.Contents.Exp;
using Tovana.Contents.Exp.E1961;
using Tovana.Contents.Exp.E1962;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A child packs its house for the moon as it likes, and sets it up as it likes; what it forgets or drops is never lost.</summary>
public sealed class MoonHouseTests
{
    [Fact]
    public void WhoeverForgetsThePowerSeesWhyAndPacksItThen()
    {
        using var run = LectureRun.Begin(new E1961Scene());
        var packing = run.Game.Scenes.Find<E1961Game2>(Among.All)!;
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => packing.Node.IsActive && packing.Interact is { CanInteract: true });
        var power = packing.itemList[1];

        run.Game.Carry(power.Node, new(130, 400, 0));
        Assert.Null(power.Place);
        foreach (var item in packing.itemList[2..7])
            run.Game.Tap(item.Node);
        run.Game.Tap(packing.completeButton);
        Assert.False(packing.Interact!.CanInteract);
        Assert.Equal(1, packing.StageResult!.wrongCount.Value);

        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => !packing.Node.IsActive);
        Assert.Equal(PackedModules.Room, packing.rocket.Pieces.Count);
        Assert.NotNull(power.Place);
        Assert.Empty(run.Failures);
    }

    [Fact]
    public void ADomeThatStandsOnTheMoonGoesBackToItsPlace()
    {
        using var run = LectureRun.Begin(new E1962Scene());
        var moon = run.Game.Scenes.Find<E1962Game2>(Among.All)!;
        var (first, second) = (moon.tileList[0], moon.tileList[5]);
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => first.Pieces.Count > 0 && moon.Interact is { CanInteractAndNotInteracting: true });
        var dome = first.Pieces[0];

        run.Game.Carry(dome.Node, new(300, 300, 0));
        Assert.Equal(first, dome.Place);
        run.Game.Carry(dome.Node, second.Node.Position + new Vector3(0, 68, 0));
        run.Game.Carry(dome.Node, new(300, 300, 0));
        Assert.Equal(second, dome.Place);
        Assert.Empty(run.Failures);
    }
}
