using Tovana.Common.Extensions;
using Tovana.Contents.Math.FairShares;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Things are dealt out one by one.</summary>
public sealed class FullPlateTests
{
    [Fact]
    public void WhoeverGivesTooMuchHearsThatItIsEnough()
    {
        using var run = new LectureRun(Common.Script.BaseFramework.Lecture.Scenes.Lectures.Find("MN680")!);
        run.Open();
        using var here = run.Game.Enter();
        DealOnesStage? stage = null;
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => (stage = run.Game.Scenes.Find<DealOnesStage>()) is { Interact.CanInteract: true });
        var heard = new List<string>();
        run.Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        var plate = stage!.plates[0];
        while (plate.Place!.IsFree)
            Give();
        heard.Clear();
        Give();
        Assert.Contains("That's enough here! Who still needs some?", heard);
        Assert.Empty(run.Failures);

        void Give()
        {
            var thing = stage.things.First(static thing => thing.IsLoose);
            run.Game.Input.Drag(OnScreen(thing.Node.ExGetSeenMiddle()), OnScreen(plate.Node.Position)).Forget();
            Step(2);
        }

        Vector2 OnScreen(Vector3 place) => run.Game.Screen.MainCamera!.WorldToScreen(place);

        void Step(float seconds)
        {
            for (var time = 0f; time < seconds; time += 1 / 60f)
                run.Game.Step();
        }
    }
}
