using Tovana.Modules.Sharing;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Two friends share fruit.</summary>
public sealed class FullBoxTests
{
    [Fact]
    public void WhoeverPutsOneTooManyIntoABoxHearsThatItIsEnough()
    {
        using var run = LectureRun.Begin("MO409");
        FruitStage? stage = null;
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => (stage = run.Game.Scenes.Find<FruitStage>()) is { Interact.CanInteract: true });
        var heard = new List<string>();
        run.Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        var box = stage!.shares[0];
        while (!box.IsFull)
            Give();
        heard.Clear();
        Give();
        Assert.Contains("That's enough here! Who still needs some?", heard);
        Assert.Empty(run.Failures);

        void Give() => run.Game.Carry(stage.pieces.First(static piece => piece.IsLoose).Node, box.place.Node.Position);
    }
}
