using Tovana.Contents.Math.MN527;
using Tovana.Modules.Maps;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Children do what is right in other ways than the words say.</summary>
public sealed class AnotherWayTests
{
    [Fact]
    public void WhoeverLeadsTheHeroToAJewelHasChosenIt()
    {
        using var run = LectureRun.Begin("MN527");
        var stage = run.PlayTo<MN527_Stage>();
        run.Game.Pass(4);
        foreach (var jewel in stage.jewels.OrderBy(static jewel => jewel.Number))
        {
            run.Game.Carry(stage.hero.Node, jewel.Node.Position);
            run.Game.Pass(3);
        }
        Assert.Equal((1, 1), (stage.StageResult!.wrongCount.Value, stage.StageResult.correctCount.Value));
    }

    [Fact]
    public void WhoeverBringsANumberToAnotherHouseHearsWhereItBelongs()
    {
        using var run = LectureRun.Begin("MN606");
        var stage = run.PlayTo<GapStage>();
        run.Game.Pass(6);
        var heard = run.Listen();
        var asked = stage.map.Numbers.All.First(number => stage.map[number].Plate.Text == "?");
        run.Game.Carry(stage.tray.Cards[0], stage.map[asked + 1].Node.Position);
        run.Game.Pass(2);
        Assert.Contains("Which number is missing? Bring it to the question mark!", heard);
    }
}
