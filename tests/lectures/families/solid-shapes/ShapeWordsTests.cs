using Tovana.Contents.Math.MS405.Scripts;
using Tovana.Contents.Math.MS610.Scripts;
using Tovana.Contents.Math.SolidShapes;
using Tovana.Modules.Solids;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>What a child hears who handles solids in a way that doesn't work.</summary>
public sealed class ShapeWordsTests
{
    [Theory]
    [InlineData(200, 0, true)]
    [InlineData(0, 200, false)]
    public void WhoeverTurnsASolidTheWrongWayIsToldToFollowTheArrows(float x, float y, bool isTold)
    {
        using var run = LectureRun.Begin("MS609");
        run.Game.Pass(5);
        var solid = Game.Current.Scenes.Find<TurningSolid>()!.Node.Position;
        // The first words are over when the answer is seen.
        run.Game.Carry(solid, solid + new Vector3(x, y, 0));
        run.Game.Carry(solid, solid + new Vector3(x, y, 0));
        Assert.Equal(isTold, SoundLoader.IsSaying(TurningSolid_SoundKey.OtherWay_Twice));
        Assert.Empty(run.Failures);
    }

    /// <summary>A can stays on a box, but not on a pyramid.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(6, true)]
    public void WhoeverSeesASolidFallOffHearsWhatWouldHoldIt(int below, bool isTold)
    {
        using var run = LectureRun.Begin("MS610");
        run.Game.Pass(17);
        var shelf = Game.Current.Scenes.Find<SolidShelf>()!;
        run.Game.Carry(shelf.OnShelf[below].Node, new(200, -200, 0));
        run.Game.Pass(3);
        SoundLoader.StopNarration();
        run.Game.Carry(shelf.OnShelf[1].Node, new(200, -80, 0));
        Assert.Equal(isTold, run.Game.StepUntil(static () => SoundLoader.IsSaying(MS610_SoundKey.FellOff), 2));
        Assert.Empty(run.Failures);
    }

    /// <summary>The green button is there from the first shape on, and ends the building at once.</summary>
    [Theory]
    [InlineData(200, MS610_SoundKey.Flat)]
    [InlineData(-160, MS610_SoundKey.kr_ms610_na3_08)]
    public void OnlyWhoeverPutsSomethingOnTopIsToldThatItBuilt(float x, string praise)
    {
        using var run = LectureRun.Begin("MS610");
        run.Game.Pass(17);
        run.Game.Carry(Game.Current.Scenes.Find<SolidShelf>()!.OnShelf[0].Node, new(x, 60, 0));
        run.Game.Pass(3);
        CommonUIManager.Instance.Click(CommonUIButtonType.ConfirmButton);
        Assert.True(run.Game.StepUntil(() => SoundLoader.IsSaying(praise), 5));
        Assert.Empty(run.Failures);
    }

    /// <summary>A ball at the lower end of the slope can't roll, nor one on a slope that is held level.</summary>
    [Theory]
    [InlineData(0, -200, 0, MS405_SoundKey.BallRolls)]
    [InlineData(0, 500, 0, MS405_SoundKey.InTheWay)]
    [InlineData(0, -200, -0.116f, MS405_SoundKey.IsLevel)]
    [InlineData(1, -200, 0, MS405_SoundKey.StandingCanStays)]
    [InlineData(2, -200, 0, MS405_SoundKey.BoxStaysHere)]
    public void WhoeverPutsAToyOnTheSlopeHearsWhetherItRolls(int spot, float x, float tilt, string line)
    {
        using var run = LectureRun.Begin("MS405");
        new Robot(run.Game, PlayStyle.Right).PlayUntil(static () => Game.Current.Scenes.Find<SolidShelf>() is { Node.IsActive: true });
        run.Game.Input.SetTilt(new(tilt, -1, 0));
        run.Game.Pass(5);
        Game.Current.Scenes.Find<SolidShelf>()!.Bring(spot, new(x, 0));
        Assert.True(run.Game.StepUntil(() => SoundLoader.IsSaying(line), 4));
        Assert.Empty(run.Failures);
    }
}
