using Tovana.Modules.Maps;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Children do what is right in other ways than the words say.</summary>
public sealed class AnotherWayTests
{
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
        Assert.Contains("Bring it to the question mark!", heard);
    }
}
