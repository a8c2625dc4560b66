using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Modules.Pabbo;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>How things come and go, answer a touch, follow and let themselves be thrown.</summary>
public sealed class BehaviourPlayTests : RunningApp
{
    private readonly Node _thing;

    public BehaviourPlayTests()
    {
        SceneBasics.Add();
        _thing = new Node("thing").Picture(Pictures.Get("red apple"), new(200, -100), 200).Node;
        _thing.LocalScale = new(2, 2, 1);
    }

    private bool IsSeen => Look().Distinct().Count() > 1;

    [Fact]
    public void WhatGoesComesBackAsItWasAlsoWhenItIsCalledBackHalfway()
    {
        var before = Look();
        foreach (var own in new Entrance[] { _thing.Add<PabboScaleInOut>(), _thing.Add<PabboFade>(), _thing.Add<PabboChandelier>() })
        {
            own.Out(0.6f);
            Step(0.4f);
            own.In(0.3f);
            Step(0.5f);
            Assert.Equal(before, Look());
            own.Out(0.3f);
            Step(0.5f);
            Assert.False(_thing.IsSwitchedOn);
            own.In(0);
            Step(0.1f);
            Assert.Equal(before, Look());
        }
    }

    [Fact]
    public void HoweverFastItIsTouchedAThingStandsAsBefore()
    {
        var before = Look();
        foreach (var own in new Answer[] { _thing.Add<PabboChubby>(), _thing.Add<PabboFuss>(), _thing.Add<PabboInteraction>(), _thing.Add<PabboThump>() })
        {
            for (var i = 0; i < 5; i++)
            {
                own.ON();
                Step(0.12f);
                Assert.NotEqual(before, Look());
            }
            Step(1.2f);
            Assert.Equal(before, Look());
        }
    }

    [Fact]
    public void OneThatMayBeTappedAnswersEachTap()
    {
        var answer = _thing.Add<PabboChubby>(static answer => answer.allowInput = true);
        Step(0.1f);
        Assert.False(answer.IsActive);
        Tap(Game.Screen.MainCamera!.WorldToScreen(_thing.Position));
        Assert.True(answer.IsActive);
    }

    [Fact]
    public void WhoFollowsComesAlongInItsOwnWay()
    {
        var (mother, child) = (new Node("mother"), new Node("child"));
        child.SetParent(mother);
        child.LocalPosition = new(-100, 50, 0);
        child.Add<PabboLerpMove>();
        var (duckling, label, arrow) = (new Node("duckling"), new Node("label") { Position = new(0, 80, 0) }, new Node("arrow"));
        duckling.Add<PabboTracking>(tracking => (tracking.m_target, tracking.freezeAxis) = (mother, (false, true)));
        label.Add<PabboAttach>().ON(mother);
        arrow.Add<PabboLookAt>(look => look.m_target = mother);
        Step(0.1f);
        mother.Position = new(300, 300, 0);
        Step(0.05f);
        Assert.InRange(child.Position.X, -80, 180);
        Assert.InRange(duckling.Position.X, 20, 280);
        Assert.Equal(new(300, 380, 0), label.Position);
        Step(2);
        Assert.Equal(200, child.Position.X, 0.1f);
        Assert.Equal((300, 0), (MathF.Round(duckling.Position.X), duckling.Position.Y));
        Assert.Equal(45, arrow.WorldAngles.Z, 0.1f);
    }

    [Fact]
    public void WhoFollowsOrTapsAThingFindsItWhereItIsSeen()
    {
        var taps = 0;
        _thing.LocalScale = Vector3.One;
        _thing.Area(new(100));
        _thing.Add<ClickableObject>().OnClick += (_, _) => taps++;
        // It jumps up by 400 units, and takes its time.
        _thing.Add<PabboAnimateJumping>(static jump => (jump.fHeight, jump.fSpeed) = (400, 0.1f)).ON();
        var label = new Node("label");
        label.Add<PabboAttach>(attach => attach.m_parent = _thing);
        Step(5);
        Assert.Equal(-100, _thing.Position.Y);
        Assert.Equal(300, label.Position.Y, 3f);
        Tap(Game.Screen.MainCamera!.WorldToScreen(label.Position));
        Assert.Equal(1, taps);
        Tap(Game.Screen.MainCamera.WorldToScreen(_thing.Position));
        Assert.Equal(1, taps);
        Assert.Contains(Game.Input.FindTargets(), target => target.Node == _thing && target.Area.Center.Y > 700);
    }

    [Fact]
    public void ASpringOnlyPullsWhatTheChildHasLetGoOf()
    {
        _thing.LocalScale = Vector3.One;
        _thing.Area(new(200));
        _thing.Add<DragObject>();
        _thing.Add<PabboSpring>(static spring => spring.fSpeed = 5);
        Step(0.1f);
        _thing.Position = new(0, 0, 0);
        Step(1);
        Assert.Equal(default, _thing.Position);
        Drag(_thing, new(-300, 200), step: 40);
        Step(3);
        Assert.Equal(new(200, -100, 0), _thing.Position);
    }

    [Fact]
    public void LightFallsOnFiguresToo()
    {
        _thing.IsSwitchedOn = false;
        var bimo = new Node("stage").Figure(Cast.Bimo, new(0, -300), 1).Node;
        Step(0.1f);
        var pale = Brightness();
        bimo.Add<PabboFlash>().ON();
        Step(0.05f);
        Assert.True(Brightness() > pale + 5);
        Step(1.5f);
        bimo.Add<PabboReflex>();
        Step(0.6f);
        Assert.Equal(2, bimo.Children.Count(static child => child.Name == "gleam"));

        float Brightness() => (float)Look().Average(static pixel => pixel.R + pixel.G + pixel.B);
    }

    [Fact]
    public void AVehicleCanBeThrown()
    {
        const float Floor = -300;
        PabboPhysics_Throw.AddRoom(new Node("stage"), Floor);
        _thing.IsSwitchedOn = false;
        var car = new Node("street").Ride(OpenVehicles.LongCar(1), new(0, 100)).Node;
        car.Add<PabboPhysics_Throw>();
        Step(4);
        Assert.InRange(car.ExGetSeenArea()!.Value.Bottom, Floor - 5, Floor + 25);
    }

    [Fact]
    public void AWayThatASceneHasSetUpBeginsByItselfAfterItsDelay()
    {
        var way = _thing.Add<PabboTranslate>(static way => (way.AutoStart, way.delay, way.vAutoFrom, way.vAutoTo) = (true, 1, new(-300, 0), new(300, 0)));
        Step(0.9f);
        Assert.Equal(-300, _thing.Position.X);
        Step(0.6f);
        Assert.Equal(0, _thing.Position.X, 30f);
        Step(0.6f);
        Assert.Equal((300, false), (_thing.Position.X, way.IsActive));
        // Whoever calls it later doesn't wait.
        way.ON();
        Step(0.5f);
        Assert.Equal(0, _thing.Position.X, 30f);
    }

    [Fact]
    public void AThrownToyFliesOnAndToysPileUpOnTheFloor()
    {
        const float Floor = -300, Size = 150;
        PabboPhysics_Throw.AddRoom(new Node("stage"), Floor);
        _thing.IsSwitchedOn = false;
        var (low, high) = (Toy(new(-600, 0)), Toy(new(-100, 0)));
        Step(2);
        Assert.Equal(Floor + (Size / 2), low.Position.Y, 3f);
        Drag(low, new(-400, 200), step: 20);
        Assert.True(low.Position.X > -380);
        Step(4);
        Assert.Equal(Floor + (Size / 2), low.Position.Y, 3f);
        // Let go of inside another one, and below the floor, it lies on top.
        Drag(high, new(low.Position.X, Floor - 100), step: 20, rest: 0.5f);
        Step(3);
        Assert.Equal(Floor + (1.5f * Size), high.Position.Y, 5f);

        static Node Toy(Vector2 at)
        {
            var toy = new Node("toy").Picture(Things.Card("", Colors.Blue), at, Size).Node;
            toy.Get<SpriteRenderer>()!.Size = new(Size);
            toy.Add<PabboPhysics_Throw>();
            return toy;
        }
    }

    [Fact]
    public void APileComesAlongWithItsLowestPiece()
    {
        const float Floor = -300, Size = 150;
        PabboPhysics_Throw.AddRoom(new Node("stage"), Floor);
        _thing.IsSwitchedOn = false;
        var (beside, pile) = (Toy(-700, 0), Enumerable.Range(0, 3).Select(static floor => Toy(-300, floor)).ToArray());
        Step(1);
        var leaning = 0f;
        pile[2].Add<Watcher>(watcher => watcher.see = () => leaning = MathF.Max(leaning, pile[2].LocalAngles.Z));
        Drag(pile[0], new(300, 0), step: 15, rest: 1);
        Step(3);
        Assert.InRange(leaning, 5, 46);
        foreach (var (floor, toy) in pile.Index())
            Assert.True(Vector3.Distance(new(pile[0].Position.X, Floor + ((floor + 0.5f) * Size), 0), toy.Position) < 20, $"{floor}: {toy.Position}");
        Assert.Equal(-700, beside.Position.X, 3f);
        // From the top of a pile only that piece is taken.
        Drag(pile[2], new(-200, 0), step: 20, rest: 0.5f);
        Step(2);
        Assert.Equal(Floor + (Size * 1.5f), pile[1].Position.Y, 5f);

        static Node Toy(float x, int floor)
        {
            var toy = new Node("toy").Picture(Things.Card("", Colors.Blue), new(x, Floor + ((floor + 0.5f) * Size)), Size).Node;
            toy.Get<SpriteRenderer>()!.Size = new(Size);
            toy.Add<PabboPhysics_Throw>();
            toy.Add<PabboPhysics_Stack>();
            return toy;
        }
    }

    [Fact]
    public void AThingThatIsPulledFarEnoughGivesACopyAndComesBackForIt()
    {
        var (copies, before) = (new List<Node>(), Look());
        _thing.Area(new(100));
        var rubber = _thing.Add<PabboStretchDrag>(static own => (own.sample, own.axis) = (static () => new Node("copy"), Vector2.UnitX));
        rubber.onDragStart += copies.Add;
        Step(0.1f);
        // Taken again and again before it rests, it is as before.
        foreach (var x in new[] { 150, -400, 150 })
            Drag(_thing, new(x, 100), step: 40);
        Step(1);
        Assert.Equal(before, Look());
        Assert.Empty(copies);
        Drag(_thing, new(500, -100), step: 40);
        Assert.Equal((1, false), (copies.Count, _thing.IsSwitchedOn));
        Assert.InRange(copies[0].Position.X, 400, 500);
        rubber.Return(copies[0]);
        Step(2);
        Assert.False(copies[0].IsAlive);
        Assert.Equal(before, Look());
    }

    private sealed class Watcher : Component
    {
        public Action see = null!;

        protected override void OnUpdate() => see();
    }

    [Theory]
    [InlineData(0, 600, 60, "up")]
    [InlineData(400, 400, 60, "up")]
    [InlineData(0, -400, 60, "down")]
    [InlineData(500, 0, 60, "right")]
    [InlineData(-500, 0, 60, "")]
    [InlineData(300, -300, 60, "")]
    [InlineData(0, 400, 10, "")]
    public void OnlyAQuickMovementIsAFlick(float x, float y, float step, string expected)
    {
        var told = "";
        _thing.Add<DragObject>();
        var flick = _thing.Add<PabboSwype>();
        flick.onUp += _ => told += "up";
        flick.onDown += _ => told += "down";
        flick.onRight += _ => told += "right";
        Step(0.1f);
        Drag(_thing, new(_thing.Position.X + x, _thing.Position.Y + y), step);
        Assert.Equal(expected, told);
    }

    [Fact]
    public void ThePlaceBelowTheFingerBecomesWiderAndTheOthersMakeRoom()
    {
        _thing.IsSwitchedOn = false;
        var row = new Node("row");
        var places = new[] { Season.Spring, Season.Summer, Season.Winter }.Select(season =>
            new Node("place", row).Add<PabboBackgroundSection>(place => place.place = Backdrops.Park.In(season).ToPicture())).ToArray();
        row.Add<PabboBackgroundSectionGroup>();
        Game.Input.Move(Input.Mouse, new(1800, 500));
        Step(1);
        // Each reaches a little below the next one.
        Assert.Equal([546, 546, 834], places.Select(static place => MathF.Round(place.Bounds.Width)));
        Assert.Equal([-961, -417, 127], places.Select(static place => MathF.Round(place.Bounds.Left)));
    }

    [Fact]
    public void ATrailFollowsTheFingerAndIsGoneSoonAfter()
    {
        _thing.IsSwitchedOn = false;
        var water = new Node("water");
        water.Add<PabboTrailScene>();
        End(Game.Input.Drag(new(500, 500), new(1200, 600), step: 20));
        Assert.True(IsSeen);
        Step(1.5f);
        Assert.Equal((false, 0), (IsSeen, water.Children.Count));
    }

    [Fact]
    public void ASoundIsTheLouderTheNearerSomebodyComes()
    {
        SoundSheet.Parse("Fall effect splash").AddTo(Game, "TT901");
        End(new SoundLoader(SoundUtils.MakeSoundTableAddress("TT901")).Load("TT901"));
        var hero = new Node("hero") { Position = new(2000, 0, 0) };
        var fall = _thing.Add<PabboAudioDistance>(fall => (fall.key, fall.player) = ("Fall", hero));
        float[] heard = [Volume(1900), Volume(1100), Volume(300)];
        Assert.Equal(0, heard[0]);
        Assert.InRange(heard[1], 0.3f * heard[2], 0.7f * heard[2]);
        fall.Enabled = false;
        Step(0.1f);
        Assert.DoesNotContain(Game.Scenes.FindAll<SoundSource>(), static source => source.Loop);

        float Volume(float x)
        {
            hero.Position = new(x, -100, 0);
            Step(2);
            return Game.Scenes.FindAll<SoundSource>().Single(static source => source.Loop).Volume;
        }
    }

    private Pixel[] Look()
    {
        using var picture = Game.Screen.TakePicture(270);
        return picture.GetPixels();
    }

    /// <param name="rest">How long the finger rests before it lets go.</param>
    private void Drag(Node thing, Vector2 to, float step, float rest = 0)
    {
        var camera = Game.Screen.MainCamera!;
        var (place, goal) = (camera.WorldToScreen(thing.Position), camera.WorldToScreen(new(to, 0)));
        Game.Input.Press(0, place);
        Game.Step();
        while (place != goal)
        {
            var way = goal - place;
            place = way.Length() <= step ? goal : place + (Vector2.Normalize(way) * step);
            Game.Input.Move(0, place);
            Game.Step();
        }
        Step(rest);
        Game.Input.Release(0, goal);
        Step(0.1f);
    }
}
