using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Modules.Pabbo;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>How things come and go, answer a touch and follow.</summary>
public sealed class BehaviourPlayTests : PlaythingTests
{
    private bool IsSeen => Look().Distinct().Count() > 1;

    [Fact]
    public void WhatGoesComesBackAsItWasAlsoWhenItIsCalledBackHalfway()
    {
        var before = Look();
        foreach (var own in new Entrance[] { Thing.Add<PabboScaleInOut>(), Thing.Add<PabboFade>(), Thing.Add<PabboChandelier>() })
        {
            own.Out(0.6f);
            Step(0.4f);
            own.In(0.3f);
            Step(0.5f);
            Assert.Equal(before, Look());
            own.Out(0.3f);
            Step(0.5f);
            Assert.False(Thing.IsSwitchedOn);
            own.In(0);
            Step(0.1f);
            Assert.Equal(before, Look());
        }
    }

    [Fact]
    public void HoweverFastItIsTouchedAThingStandsAsBefore()
    {
        var before = Look();
        foreach (var own in new Answer[] { Thing.Add<PabboChubby>(), Thing.Add<PabboFuss>(), Thing.Add<PabboInteraction>(), Thing.Add<PabboThump>() })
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
        var answer = Thing.Add<PabboChubby>(static answer => answer.allowInput = true);
        Step(0.1f);
        Assert.False(answer.IsActive);
        Tap(Game.Screen.MainCamera!.WorldToScreen(Thing.Position));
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
        Thing.LocalScale = Vector3.One;
        Thing.Area(new(100));
        Thing.Add<ClickableObject>().OnClick += (_, _) => taps++;
        // It jumps up by 400 units, and takes its time.
        Thing.Add<PabboAnimateJumping>(static jump => (jump.fHeight, jump.fSpeed) = (400, 0.1f)).ON();
        var label = new Node("label");
        label.Add<PabboAttach>(attach => attach.m_parent = Thing);
        Step(5);
        Assert.Equal(-100, Thing.Position.Y);
        Assert.Equal(300, label.Position.Y, 3f);
        Tap(Game.Screen.MainCamera!.WorldToScreen(label.Position));
        Assert.Equal(1, taps);
        Tap(Game.Screen.MainCamera.WorldToScreen(Thing.Position));
        Assert.Equal(1, taps);
        Assert.Contains(Game.Input.FindTargets(), target => target.Node == Thing && target.Area.Center.Y > 700);
    }

    [Fact]
    public void LightFallsOnFiguresToo()
    {
        Thing.IsSwitchedOn = false;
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
    public void AWayThatASceneHasSetUpBeginsByItselfAfterItsDelay()
    {
        var way = Thing.Add<PabboTranslate>(static way => (way.AutoStart, way.delay, way.vAutoFrom, way.vAutoTo) = (true, 1, new(-300, 0), new(300, 0)));
        Step(0.9f);
        Assert.Equal(-300, Thing.Position.X);
        Step(0.6f);
        Assert.Equal(0, Thing.Position.X, 30f);
        Step(0.6f);
        Assert.Equal((300, false), (Thing.Position.X, way.IsActive));
        // Whoever calls it later doesn't wait.
        way.ON();
        Step(0.5f);
        Assert.Equal(0, Thing.Position.X, 30f);
    }

    [Fact]
    public void ThePlaceBelowTheFingerBecomesWiderAndTheOthersMakeRoom()
    {
        Thing.IsSwitchedOn = false;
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
        Thing.IsSwitchedOn = false;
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
        var fall = Thing.Add<PabboAudioDistance>(fall => (fall.key, fall.player) = ("Fall", hero));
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
}
