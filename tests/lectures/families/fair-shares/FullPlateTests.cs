/*
 * Deals things onto the first plate until its place is full, then gives one more and expects to
 * hear that it is enough. One test carries each thing with Carry, the other drags with little rest
 * in between.
 */
using Tovana.Contents.Math.FairShares;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Things are dealt out one by one.</summary>
public sealed class FullPlateTests
{
    /// <summary>
    /// In the second row the thing too many is let go 360 to the left of the plate's middle, and
    /// has to be answered just the same.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(-360)]
    public void WhoeverGivesTooMuchHearsThatItIsEnough(float beside)
    {
        using var run = LectureRun.Begin("MN680");
        var stage = run.PlayTo<DealOnesStage>();
        var heard = run.Listen();
        var plate = stage.plates[0];
        while (plate.Place!.IsFree)
            Give();
        // Forgets what was said while the plate was being filled, so the sentence has to come from
        // the next thing.
        heard.Clear();
        Give(beside);
        Assert.Contains("That's enough here! Who still needs some?", heard);
        Assert.Empty(run.Failures);

        // Takes the first thing that is still loose; First throws when none is left, so the stage
        // needs more things than the plate holds.
        void Give(float beside = 0) => run.Game.Carry(stage.things.First(static thing => thing.IsLoose).Node, plate.Node.Position + new Vector3(beside, 0, 0));
    }

    /// <summary>Quick hands take the next thing while the last one still comes to rest.</summary>
    [Fact]
    public void WhoeverIsQuickHearsThatToo()
    {
        const float Slowly = 15;
        using var run = LectureRun.Begin("MN680");
        var stage = run.PlayTo<DealOnesStage>();
        var heard = run.Listen();
        var place = stage.plates[0].Place!;
        while (place.IsFree)
        {
            run.Game.Pass(0.5f);
            Give();
        }
        Give();
        run.Game.Pass(2);
        Assert.Contains("That's enough here! Who still needs some?", heard);

        void Give()
        {
            var camera = run.Game.Screen.MainCamera!;
            var thing = stage.things.First(static thing => thing.IsLoose).Node;
            var drag = run.Game.Input.Drag(camera.WorldToScreen(thing.Position), camera.WorldToScreen(place.Node.Position), Slowly);
            // Steps only until the finger has let go, so the caller can go on while the thing
            // still moves.
            while (!drag.IsCompleted)
                run.Game.Step();
        }
    }
}
