using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Whoever has skates glides over the frozen pond until the child takes them away.</summary>
public sealed class PondTests
{
    [Fact]
    public void WhoeverIsLetGoOnTheIceSkatesAndATremblingFingerStopsNobody()
    {
        using var run = LectureRun.Begin("MM410");
        run.Game.Pass(9);
        var skater = Game.Current.Scenes.FindAll<LoosePiece>().Single(static thing => thing.Node.Name == "rabbit").Node;
        Assert.True(Moves());
        run.Game.Carry(Middle(), Middle() + new Vector3(22, 0, 0));
        Assert.True(Moves());
        run.Game.Carry(Middle(), new(200, -120, 0));
        Assert.False(Moves());
        // With the finger on the middle of the ice, the feet are before it.
        run.Game.Carry(Middle(), new(-330, -250, 0));
        Assert.True(Moves());
        Assert.Empty(run.Failures);

        Vector3 Middle() => skater.Position + new Vector3(0, 80, 0);

        bool Moves()
        {
            run.Game.Pass(1);
            var before = skater.Position;
            run.Game.Pass(1);
            return Vector3.Distance(before, skater.Position) > 20;
        }
    }
}
