using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Plavo.OpenWorld;
using Tovana.Modules.OpenWorld;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>A landscape with one kind of stone in its tray, and friends who wish for it: one for any, the other for one in his own hand.</summary>
public sealed class OpenWorldTests : IDisposable
{
    private const int Stone = 0, Friend = 1, Balloon = 2, Log = 3, Owner = 4;

    private readonly LectureRun _run = new(new MM499Scene());
    private readonly Game.Scope _here;

    public OpenWorldTests()
    {
        _here = _run.Game.Enter();
        _run.Open();
        Step(7);
    }

    private static PlavoOpenWorldShareData World => Game.Current.Scenes.Find<PlavoOpenWorldShareData>()!;

    private static Vector2 Sample => OnScreen(World.ObjectCreator.ObjectSamples.Single().Node.Position);

    private static Thing[] Stones => All(Stone);

    private static Thing[] All(int type) => [.. Game.Current.Scenes.FindAll<Thing>().Where(thing => thing.Type == type).OrderBy(static thing => thing.Node.Position.X)];

    public void Dispose()
    {
        _here.Dispose();
        _run.Dispose();
        Assert.Empty(_run.Failures);
    }

    [Fact]
    public void OnlyWhatIsPulledOutOfTheTrayComesAndOverTheTrayItGoesAgain()
    {
        Drag(Sample, Sample + new Vector2(0, 60));
        Drag(Sample, Sample + new Vector2(300, 0));
        Assert.Empty(Stones);
        Assert.DoesNotContain(CommonUIButtonType.ConfirmButton, CommonUIManager.Instance.ShownButtons);
        // Out of the sky it comes down to the ground.
        Drag(Sample, new(1200, 900));
        var stone = Assert.Single(Stones);
        Assert.Equal(new Vector2(240, World.openWorldMap.Ground.Top), new(stone.Node.Position.X, stone.Node.Position.Y));
        Assert.Contains(CommonUIButtonType.ConfirmButton, CommonUIManager.Instance.ShownButtons);
        Drag(OnScreen(stone.Node.Position + new Vector3(0, 40, 0)), new(1200, 60));
        Assert.Empty(Stones);
        // The friend can't be put away.
        var friend = All(Friend).Single();
        var home = friend.Node.Position;
        Drag(OnScreen(home + new Vector3(0, 60, 0)), new(1200, 60));
        Assert.Equal(home, friend.Node.Position);
    }

    [Fact]
    public void TheLandPassesByWhileSomethingIsCarriedToTheEdge()
    {
        var before = World.cameraScroller.Position;
        _run.Game.Input.Press(0, Sample);
        _run.Game.Input.Move(0, new(1000, 500));
        Step(0.1f);
        _run.Game.Input.Move(0, new(1900, 500));
        Step(0.7f);
        _run.Game.Input.Release(0, new(1900, 500));
        Step(0.5f);
        Assert.InRange(World.cameraScroller.Position, before + 0.2f, 0.9f);
        // It has stayed under the finger.
        Assert.Equal(1900, OnScreen(Assert.Single(Stones).Node.Position).X, 20f);
    }

    [Fact]
    public void WhatAStillFingerHoldsStaysUnderItThoughTheLandWasPassingBy()
    {
        World.cameraScroller.ScrollTo(0, 5);
        _run.Game.Input.Press(0, Sample);
        _run.Game.Input.Move(0, new(1200, 500));
        Step(1.5f);
        var stone = OnScreen(Assert.Single(Stones).Node.Position);
        _run.Game.Input.Release(0, new(1200, 500));
        Step(0.1f);
        Assert.Equal(1200, stone.X, 20f);
    }

    [Fact]
    public void ATapEndsTheLookAroundAndAfterTheTurnTheEdgeLeadsNoFurther()
    {
        var look = World.cameraScroller.ScrollTo(0, 5);
        Step(1);
        _run.Game.Input.Tap(new(1500, 900)).Forget();
        Step(0.3f);
        Assert.False(look.IsActive);
        var before = World.cameraScroller.Position;
        Assert.True(before > 0);
        _run.Game.Input.Press(0, Sample);
        _run.Game.Input.Move(0, new(1000, 500));
        Step(0.1f);
        Interact.Above(World.cameraScroller.Node)!.CanInteract = false;
        _run.Game.Input.Move(0, new(1900, 500));
        Step(0.7f);
        Assert.Equal(before, World.cameraScroller.Position);
        _run.Game.Input.Release(0, new(1900, 500));
    }

    [Fact]
    public void TheLandStandsStillWhileTheGameIsPaused()
    {
        _run.Game.Input.Press(0, new(1500, 1000));
        _run.Game.Input.Move(0, new(1400, 1000));
        Step(0.1f);
        var before = World.cameraScroller.Position;
        GameMainManager.Instance.Pause(true);
        foreach (var x in new[] { 1350, 1300 })
        {
            _run.Game.Input.Move(0, new(x, 1000));
            Step(0.1f);
        }
        _run.Game.Input.Release(0, new(1300, 1000));
        Step(0.1f);
        Assert.Equal(before, World.cameraScroller.Position);
        GameMainManager.Instance.Pause(false);
        Step(1);
        Assert.InRange(World.cameraScroller.Position, before, 1);
    }

    [Fact]
    public void AWishComesTrueOnlyWhenTheChildHasHeardItAndThanksGetRarer()
    {
        var (guide, thanks) = (World.guideSystem.guides[0], new List<int>());
        guide.Cleared += () => thanks.Add(guide.GuideClearCount);
        Drag(Sample, new(1200, 400));
        Assert.Equal(EGuideState.Dot, guide.GuideState);
        for (var i = 0; i < 7; i++)
        {
            _run.Game.Input.Tap(OnScreen(guide.Node.Position + new Vector3(0, 60, 0))).Forget();
            Step(0.5f);
            Assert.Equal(EGuideState.Mark, guide.GuideState);
            Drag(Sample, new(1200, 400));
            Assert.Equal(EGuideState.None, guide.GuideState);
        }
        Assert.Equal([1, 3, 6], thanks);
    }

    [Fact]
    public void WhoeverFirstCarriesAFriendAboutHearsTheWishToo()
    {
        var guide = World.guideSystem.guides[0];
        // What comes of that drop is no answer to a wish that nobody has heard.
        guide.Node.Get<Thing>()!.Dropped += static _ => World.guideSystem.ClearGuide(0);
        var friend = OnScreen(guide.Node.Position + new Vector3(0, 60, 0));
        Drag(friend, friend + new Vector2(200, 0));
        Assert.Equal((EGuideState.Mark, 0), (guide.GuideState, guide.GuideClearCount));
    }

    [Fact]
    public void HandAndPraiseKnowWhoWantsAThingForThemselves()
    {
        var guide = World.guideSystem.guides[1];
        _run.Game.Input.Tap(OnScreen(guide.Node.Position + new Vector3(0, 60, 0))).Forget();
        Step(0.5f);
        World.guideSystem.guides[0].SetGuideState(EGuideState.None);
        var move = Assert.IsType<Move.Drag>(((IKnowsNextMoves)Game.Current.Scenes.Find<Meadow>()!).NextMoves().Single());
        Assert.True(guide.Node.Get<SkeletonRenderer>()!.Bounds.Contains(new(move.To().X, move.To().Y)));
        Drag(Sample, new(1200, 400));
        Assert.Equal(EGuideState.Mark, guide.GuideState);
        World.guideSystem.Give(All(Friend).Single(), Stone);
        Assert.Equal(EGuideState.Mark, guide.GuideState);
        World.guideSystem.Give(All(Owner).Single(), Stone);
        Assert.Equal(EGuideState.None, guide.GuideState);
    }

    [Fact]
    public void WhoHasASignStaysUntilItWasAskedAndTheSignIsGoneForGood()
    {
        var (log, other) = (All(Log)[0], All(Log)[1]);
        var sign = log.WaitsToBeAsked("log", "", Pictures.Get("footprints"));
        Step(0.1f);
        var home = log.Node.Position;
        var middle = OnScreen(home + new Vector3(0, 40, 0));
        // Whoever pulls at it has asked, too, as with a finger that trembles.
        Drag(middle, new(900, 400));
        Assert.Equal(home, log.Node.Position);
        Step(2);
        Assert.False(sign.IsActive);
        Drag(middle, new(900, 400));
        Assert.NotEqual(home, log.Node.Position);
        var (again, another) = (other.WaitsToBeAsked("log", "", Pictures.Get("footprints")), other.WaitsToBeAsked("other", "", Pictures.Get("footprints")));
        Step(0.1f);
        Assert.Equal((false, true), (again.IsActive, another.IsActive));
    }

    [Fact]
    public void TheLandHasASkyToTapAHillToStandOnAndAPondThatKnowsItsGuests()
    {
        var taps = 0;
        Game.Current.Scenes.Find<PlavoOpenWorldSky>()!.OnClick += (_, _) => taps++;
        var before = World.cameraScroller.Position;
        Drag(new(1500, 1000), new(1300, 1000));
        Assert.True(World.cameraScroller.Position > before);
        _run.Game.Input.Tap(new(1500, 1000)).Forget();
        Step(0.5f);
        _run.Game.Input.Tap(new(1500, 450)).Forget();
        Step(0.5f);
        Assert.Equal(1, taps);
        var (map, log) = (World.openWorldMap, All(Log)[0]);
        Assert.Equal(map.Ground.Top + 150, map.GetClosestPoint(new(-600, 400, 0)).Y);
        Assert.Equal(map.Ground.Top, map.GetClosestPoint(new(-850, 400, 0)).Y);
        Assert.Same(log, Game.Current.Scenes.Find<LandPlace>()!.Guests.Single());
    }

    [Fact]
    public void EverythingIsWhereItWasAtTheNextVisit()
    {
        Drag(Sample, new(700, 400));
        Drag(Sample, new(1300, 450));
        // What the child puts away stays away, and of two alike each has its own place.
        Drag(OnScreen(All(Log)[0].Node.Position + new Vector3(0, 40, 0)), new(1200, 60));
        var places = Stones.Select(static stone => stone.Node.Position).ToArray();
        CommonUIManager.Instance.Click(CommonUIButtonType.ConfirmButton);
        Assert.True(_run.Game.StepUntil(static () => PopupManager.Instance.Popup is not null, 40));
        _run.GoHome();
        AppStart.Open(_run.Lecture.Code);
        Assert.True(_run.Game.StepUntil(static () => Game.Current.Scenes.Find<PlavoOpenWorldShareData>() is { currentStageData: not null }, 30));
        Assert.Equal(places, Stones.Select(static stone => stone.Node.Position));
        Assert.Equal(750, Assert.Single(All(Log)).Node.Position.X);
        Assert.Equal(250, Game.Current.Scenes.Find<Hanging>()!.Node.Position.Y);
        Assert.Single(Game.Current.Scenes.FindAll<Thing>(), static thing => thing.Type == Friend);
    }

    /// <summary>Whoever only does that is not offered the tick. What can't stay where it was let go is kept where it belongs.</summary>
    [Fact]
    public void WhatIsOnlyMovedOrPutAwayIsKeptWithoutTheTick()
    {
        Drag(OnScreen(All(Log)[0].Node.Position + new Vector3(0, 40, 0)), new(1200, 60));
        Drag(OnScreen(All(Log).Single().Node.Position + new Vector3(0, 40, 0)), new(900, 400));
        var (log, friend) = (Assert.Single(All(Log)).Node.Position, All(Friend).Single().Node.Position);
        Drag(OnScreen(friend + new Vector3(0, 60, 0)), new(1200, 60));
        Assert.DoesNotContain(CommonUIButtonType.ConfirmButton, CommonUIManager.Instance.ShownButtons);
        _run.Leave();
        _run.OpenAgain();
        Assert.Equal((log, friend), (Assert.Single(All(Log)).Node.Position, All(Friend).Single().Node.Position));
    }

    private static Vector2 OnScreen(Vector3 place) => Game.Current.Screen.MainCamera!.WorldToScreen(place);

    private void Drag(Vector2 from, Vector2 to)
    {
        _run.Game.Input.Drag(from, to).Forget();
        Step(1.5f);
    }

    private void Step(float seconds)
    {
        for (var time = 0f; time < seconds; time += 1 / 60f)
            _run.Game.Step();
    }

    private sealed class MM499Scene : OpenWorldScene
    {
        protected override void Build() => Build<Meadow, PlacedThing>(Backdrops.Meadow, 3000, -140, static stage =>
        {
            stage.characters.Add(stage.Node.Figure(Cast.Bimo, new(-300, -200), 0.6f).Placeable<Thing>(static thing => (thing.Type, thing.destroyable) = (Friend, false))
                .Wishes(stage.Guides, PlavoOpenWorldSoundKey.kr_mm401_na2_01, Pictures.Get("rock"), static type => type == Stone));
            stage.characters.Add(stage.Node.Figure(Rigs.Prop(Pictures.Get("balloon"), 120), new(-700, 250)).Placeable<Hanging>(static _ => { }));
            stage.characters.Add(stage.Node.Figure(Cast.Dozo, new(-600, -300), 0.6f).Placeable<Thing>(static thing => (thing.Type, thing.destroyable) = (Owner, false))
                .Wishes(stage.Guides, PlavoOpenWorldSoundKey.kr_mm401_na2_01, Pictures.Get("rock"), static type => type == Stone, wantsItself: true));
            foreach (var x in new[] { 500, 750 })
                stage.characters.Add(stage.Node.Figure(Rigs.Prop(Pictures.Get("wood"), 120), new(x, -300)).Placeable<Thing>(static thing => thing.Type = Log));
            stage.Node.Add(new Hill(-600, 400, 150), Colors.Green, Colors.Green);
            stage.Node.LandPlace(new(500, -300), Shape.Circle(60));
            stage.Node.Sky(horizon: 100);
            stage.AddTray(Colors.Cream, [[new(Stone, Pictures.Get("rock"), () => stage.Node.Figure(Rigs.Prop(Pictures.Get("rock"), 120), default).Placeable<Thing>(static _ => { }))]]);
        });
    }

    private sealed class Meadow : PlavoOpenWorldStage<PlacedThing>
    {
        protected override string Intro => PlavoOpenWorldSoundKey.kr_mm401_na2_02;

        protected override string[] Prompts { get; } = [PlavoOpenWorldSoundKey.kr_mm401_na2_01];
    }

    private sealed class Hanging : PlavoPlacementObject
    {
        protected override bool StaysOnGround => false;

        public override int GetObjectType() => Balloon;
    }

    private sealed class Thing : PlavoPlacementObject
    {
        public int Type;

        public override int GetObjectType() => Type;
    }
}
