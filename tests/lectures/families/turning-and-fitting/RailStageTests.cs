using Tovana.App.Tests;
using Tovana.Contents.Logic.Railways;
using Tovana.Stock;
using static Tovana.Contents.Logic.Railways.RailKind;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A train waits before a gap; below it lie the missing rail and a wrong one. Both are turned.</summary>
public sealed class RailStageTests : RunningApp
{
    private const float Tilt = 45;

    private static readonly Vector2 s_left = new(-300, -350), s_right = new(300, -350);

    [Theory]
    [InlineData(Level, Up, "too high")]
    [InlineData(Up, Level, "too low")]
    [InlineData(Down, Dip, "too high")]
    [InlineData(Hill, Down, "too low")]
    public void AWrongRailShowsWhereItLeadsAndGoesBack(RailKind missing, RailKind wrong, string reason)
    {
        var stage = Start(missing, wrong);
        var (rail, home) = (stage.choices[1], stage.choices[1].Position);

        Game.Input.Tap(Middle + home.AsVector2()).Forget();
        Step(1);

        Assert.Equal(reason, stage.Reason);
        // Its left end joins the track, whatever its right end does; it still trembles there.
        var (end, joint) = (rail.Position.AsVector2() - wrong.Middle(), stage.railway.Gap.Position.AsVector2() - missing.Middle());
        Assert.InRange(Vector2.Distance(end, joint), 0, 16);
        Assert.Equal(0, rail.LocalAngles.Z, 0.1f);

        Step(3);
        Assert.Equal(home, rail.Position);
        Assert.Equal(Tilt, rail.LocalAngles.Z, 0.1f);

        Game.Input.Tap(Middle + stage.choices[0].Position.AsVector2()).Forget();
        Step(8);
        Assert.True(stage.IsCompleted);
    }

    [Fact]
    public void OnlyOneRailMayJoinBothEnds() => Assert.Throws<ArgumentException>(() => Start(Level, Hill));

    private Stage Start(RailKind missing, RailKind wrong)
    {
        SceneBasics.Add();
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        var stage = new Node("stage", share.Node, active: false).Add<Stage>();
        stage.railway = RailWay.Add(stage.Node, new(-900, 0), -200, Colors.Red, gap: 3, Level, Level, Level, missing, Level, Level);
        stage.train = RailTrain.Add(stage.railway.Node, stage.railway.Track, "red", Cast.Bimo, [Cast.Vezo]);
        stage.tilt = Tilt;
        stage.Offer(Colors.Red, [s_left, s_right], stands: false, wrong);
        stage.Initialize("", share);
        stage.ActivateStage();
        stage.StartStage(null);
        Step(5);
        return stage;
    }

    private sealed class Stage : RailStage
    {
        public string? Reason { get; private set; }

        protected override RailSounds Sounds { get; } = new("", "", "", "", "", "", "", "too high", "too low");

        protected override Task Regret(string reason)
        {
            Reason = reason;
            return Task.CompletedTask;
        }
    }
}
