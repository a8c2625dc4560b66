using Tovana.Contents.Math.MN446;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A woodpecker knocks fruit down, and the child picks the rest.</summary>
public sealed class FruitTreeTests
{
    [Fact]
    public void WhileSomeFruitFallsOthersCanBePicked()
    {
        using var run = LectureRun.Begin("MN446");
        var stage = run.Game.Scenes.Find<MN446_Stage>()!;
        run.Game.Pass(12);

        run.Game.Tap(stage.woodPecker.Node.Position + new Vector3(0, 70, 0));
        Assert.Contains(stage.fruits, static fruit => !fruit.Enabled);
        var ripe = stage.fruits.First(static fruit => fruit.Enabled);
        run.Game.Carry(ripe.Node, stage.box.Node.Position);

        Assert.Same(stage.box, ripe.Place);
        Assert.Empty(run.Failures);
    }
}
