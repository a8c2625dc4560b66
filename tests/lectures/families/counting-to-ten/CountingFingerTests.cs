using Tovana.Contents.Math.MN413.Scripts;
using Tovana.Contents.Math.MN417.Script;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Children count along a row with a finger that they don't lift.</summary>
public sealed class CountingFingerTests
{
    [Fact]
    public void WhateverAFingerSlidesOverIsCountedOnceAndSlowlyEnoughToBeHeard()
    {
        using var run = LectureRun.Begin("MN413");
        var stage = run.PlayTo<MN413_Stage>();
        run.Game.Pass(4);
        var counted = new List<(string Number, double Time)>();
        run.Game.Sound.Started += sound =>
        {
            if (sound.Role == SoundRole.Voice)
                counted.Add((sound.Clip.Name, run.Game.Clock.Time));
        };
        var places = Array.ConvertAll(stage.items, item => run.Game.Screen.MainCamera!.WorldToScreen(item.Position));

        // A finger that only trembles on one thing has tapped it.
        run.Game.Input.Drag(places[0], places[0] + new Vector2(20, 0)).Forget();
        run.Game.Pass(2);
        Assert.Equal(["One!"], counted.ConvertAll(static number => number.Number));

        // Back and forth over the upper row.
        run.Game.Input.Draw([places[1], places[3], places[0]]).Forget();
        run.Game.Pass(4);
        Assert.Equal(["One!", "Two!", "Three!", "Four!"], counted.ConvertAll(static number => number.Number));
        Assert.All(counted.Skip(1).Zip(counted.Skip(2)), static pair => Assert.True(pair.Second.Time - pair.First.Time > 0.5));
        Assert.Empty(run.Failures);
    }

    /// <summary>The lights only go on by then. Whoever slides over them too soon would hear the first number in place of the task, and miss some.</summary>
    [Fact]
    public void ASlideThatBeginsBeforeTheTaskCountsNothing()
    {
        using var run = LectureRun.Begin("MN417");
        MN417_Stage? stage = null;
        Assert.True(run.Game.StepUntil(() => (stage = run.Game.Scenes.Find<MN417_Stage>()) is not null, 20));
        run.Game.Pass(4);
        Assert.False(stage!.Interact!.CanInteract);
        run.Game.Input.Draw(Array.ConvertAll(stage.items, item => run.Game.Screen.MainCamera!.WorldToScreen(item.Node.Position))).Forget();
        Assert.True(run.Game.StepUntil(() => stage.Interact.CanInteract, 10));
        run.Game.Pass(4);
        Assert.DoesNotContain(stage.items, static item => item.IsCounted);
    }
}
