using R3;
using Tovana.Modules.Common.Krunet;
using Tovana.Modules.Common.Ruskel;
using Tovana.Modules.Common.Trovik;
using Tovana.Modules.Contents.Sections;
using Tovana.Modules.Pabbo.Controls;
using Tovana.Modules.Pabbo.Starts;
using Tovana.Stock;
using Tovana.Common.Extensions;
using Tovana.Common.Utils;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Common.Utils.Lecture;
using Tovana.Common.Utils.Plavo;
using Tovana.VaskLab;

namespace Tovana.Kits.Tests;

/// <summary>What many lectures do with time, looks and places, however often and fast they do it.</summary>
public sealed class ToolboxTests : GameTests
{
    private readonly List<string> _told = [];

    public ToolboxTests() => SceneBasics.Add();

    [Fact]
    public void StepsWaitForEachOtherAndOneThatFailsHoldsUpNobody()
    {
        var disposer = new VaskDisposer();
        var queue = new VaskTaskQueue(disposer).ThenSync(() => Tell("a")).Delay(1).ThenSync(() => Tell("b")).Then(_ => throw new InvalidOperationException("broken")).ThenSync(() => Tell("c"));
        Run(0.9f);
        Assert.Equal(["a"], _told);
        Run(0.3f);
        Assert.Equal(["a", "b", "c"], _told);
        Failures.Clear();
        queue.Delay(1).ThenSync(() => Tell("late"));
        disposer.Dispose();
        Run(2);
        Assert.DoesNotContain("late", _told);
    }

    [Theory]
    [InlineData(Pabbo_ENABLE.AWAKE), InlineData(Pabbo_ENABLE.START), InlineData(Pabbo_ENABLE.UPDATE)]
    public void ANodeIsSwitchedOffOnceWhenItBeginsAndCanBeSwitchedOnAgain(Pabbo_ENABLE moment)
    {
        var node = new Node("thing", active: false);
        node.Add<PabboEnable>(own => own.moment = moment);
        node.IsSwitchedOn = true;
        Assert.Equal(moment != Pabbo_ENABLE.AWAKE, node.IsSwitchedOn);
        Run(0.1f);
        Assert.False(node.IsSwitchedOn);
        node.IsSwitchedOn = true;
        Run(0.1f);
        Assert.True(node.IsSwitchedOn);
    }

    [Fact]
    public void AComponentWaitsUntilAnotherOneHasEnded()
    {
        var node = new Node("thing");
        var (first, second, free) = (node.Add<SpriteRenderer>(), node.Add<SpriteRenderer>(), node.Add<SpriteRenderer>());
        node.Add<PabboDelay>(own => (own.component, own.wait) = (second, first));
        node.Add<PabboDelay>(own => own.component = free);
        Run(0.1f);
        Assert.Equal((false, true), (second.Enabled, free.Enabled));
        first.Enabled = false;
        Run(0.1f);
        Assert.True(second.Enabled);
    }

    [Fact]
    public void ColumnsShareTheScreenAndEntriesOfAListKnowTheirPlace()
    {
        Game.Screen.FixAspect(1200 / Screen.Height);
        var columns = new Node("columns");
        var group = columns.Add<SectionGroup>(own =>
        {
            for (var i = 0; i < 3; i++)
            {
                own.Masks.Add(new Node("mask", columns));
                own.Sections.Add(new Node("section", columns));
            }
        });
        Run(0.1f);
        Assert.Equal([-400, 0, 400], group.Sections.Select(static section => MathF.Round(section.LocalPosition.X)));
        Assert.Equal(400, group.Masks[2].LocalScale.X, 0.1f);

        var box = UiNodes.Canvas("canvas").Dropdown(Colors.Blue, ["apple", "pear"], 0).Node.Add<PabboComboBox>();
        Assert.Empty(box.ComboItems);
        box.Node.Get<Dropdown>()!.Open();
        Assert.Equal([("apple", 0), ("pear", 1)], box.ComboItems.Select(static item => (item.Text, item.Index)));
        box.Select(1);
        Assert.Equal((1, true), (box.Value, box.IsOpen));
    }

    [Fact]
    public void EverythingEndsAlsoWhenSomethingCannot()
    {
        var disposer = new VaskDisposer();
        var calls = disposer.Add(new VaskDelayCall());
        calls.Add(1, () => Tell("early"));
        disposer.Add(Disposable.Create(static () => throw new InvalidOperationException("broken")));
        disposer.Add(new VaskInterval(300, () => Tell("again"))).StartAfterInterval();
        disposer.Add(Disposable.Create(() => disposer.Add(Disposable.Create(() => Tell("next time")))));
        Assert.Throws<InvalidOperationException>(disposer.Dispose);
        Run(2);
        Assert.Empty(_told);
        disposer.Dispose();
        Assert.Equal(["next time"], _told);
    }

    [Fact]
    public void TheHintComesAgainAndLeavesEverythingAsLargeAsItWas()
    {
        Node first = new("first") { LocalScale = new(2) }, second = new("second");
        var guide = new VaskScaleGuide().Init([first, second], 1.1f, autoRepeat: true);
        guide.OnGuideStart += () => Tell($"{Game.Clock.Time:0}");
        guide.Start(5);
        Run(5.5f);
        Assert.Equal((2.2f, 1.1f), (first.World.M11, second.World.M11));
        // An impatient lecture, and a thing that has gone.
        guide.StartTween();
        first.Destroy();
        Run(9);
        Assert.Equal(["5", "6", "13"], _told);
        guide.Stop();
        Assert.Equal(1, second.World.M11);
        Run(9);
        Assert.Equal(3, _told.Count);
    }

    [Fact]
    public void WhatComesBackWhileItGoesStays()
    {
        var cover = new Node("cover");
        cover.Picture(Pictures.Get("star"), default, 100);
        var fade = new VaskFadeInCtrl(cover);
        fade.FadeOut(() => Tell("gone"));
        Run(0.3f);
        fade.FadeIn(() => Tell("there"));
        Run(1);
        Assert.Equal(["there"], _told);
        Assert.Equal((true, 1), (cover.IsSwitchedOn, cover.Get<SortingGroup>()!.Alpha));
        fade.FadeOut(() => Tell("gone"));
        Run(1);
        Assert.Equal((false, "gone"), (cover.IsSwitchedOn, _told[^1]));
    }

    [Fact]
    public void TheScreenIsCoveredWhenTheStageChanges()
    {
        var cover = UiNodes.Canvas("canvas").Panel(Color.Black).Fill();
        var effector = cover.Node.Add<Trovik_ScreenEffector>();
        cover.Node.IsSwitchedOn = false;
        effector.FadeInOut(onBlackout: () => Tell($"{Game.Clock.Time:0.0} {cover.Color.A}"), onComplete: () => Tell($"{Game.Clock.Time:0.0} {cover.Node.IsSwitchedOn}"));
        Run(3);
        Assert.Equal(["1.0 1", "2.4 False"], _told);
    }

    [Fact]
    public void ThingsHappenAtTheirTimes()
    {
        var owner = new Node("owner").Add<EffectOwner>();
        Animatior.Play(owner, [(0.5f, "b"), (0, "a"), (0.5f, "c"), (3, "never")], (index, item) => Tell($"{index}{item}"));
        var piece = new Node("piece") { LocalPosition = new(100, 50, 7) };
        Assert.Equal(2, KrunetUtil.DoAnchorPos3DSetSpeed(piece, KrunetUtil.VectorEnum.Y, y: 250, speed: 100));
        Run(0.4f);
        Assert.Equal(["1a"], _told);
        Run(2);
        Assert.Equal(["1a", "0b", "2c"], _told);
        Assert.Equal(new(100, 250, 7), piece.LocalPosition);
        owner.Node.Destroy();
        Run(2);
        Assert.Equal(3, _told.Count);
    }

    [Fact]
    public void APartOfAnAnimationIsRepeatedAndThenItEnds()
    {
        var friend = new Node("stage").Figure(Cast.Bimo, default);
        var length = friend.State.Set(0, "greeting").Duration;
        KrunetUtil.SpineLoopPlay(friend.Node, "greeting", length * 0.4f, length * 0.6f, maxLoopCnt: 10);
        Run(length * 2.4f);
        Assert.InRange(friend.State.Current()!.AnimationTime / length, 0.39f, 0.65f);
        Run(length);
        Assert.True(friend.State.Current()!.IsComplete);
        Assert.Null(friend.Node.Get<SpineLoopPlay>());
        Trovik_Util_Legacy.SetAnimation(friend.Node, "greeting", loop: true, () => Tell("seen twice"), completeAtLoopCount: 2);
        Run(length * 1.9f);
        Assert.Empty(_told);
        Run(length * 3);
        Assert.Equal(["seen twice"], _told);
    }

    [Fact]
    public void ALetterIsBegunToAnAddressAndNothingElse()
    {
        var opened = new List<string>();
        Game.Notices.PageOpened += page => opened.Add(page.AbsoluteUri);
        EmailUtility.SendEmail("mina@school.example", "Hello & bye", "1 + 1 = 2?\nYes");
        EmailUtility.SendEmail("a&b@school.example", "", "");
        Assert.Equal(["mailto:mina@school.example?subject=Hello%20%26%20bye&body=1%20%2B%201%20%3D%202%3F%0AYes", "mailto:a%26b@school.example?subject=&body="], opened);
        Assert.False(Game.Notices.WriteLetter("nobody", "", ""));
        Assert.Equal(2, opened.Count);
    }

    [Theory]
    [InlineData(SizeFitUtils.EFitAxisType.X, 2), InlineData(SizeFitUtils.EFitAxisType.Y, 4), InlineData(SizeFitUtils.EFitAxisType.Min, 2), InlineData(SizeFitUtils.EFitAxisType.Max, 4)]
    public void SizesFit(SizeFitUtils.EFitAxisType axis, float scale)
    {
        Assert.Equal(scale, SizeFitUtils.GetFitScale(new(100, 50), new(200, 200), axis));
        Assert.Equal(1, SizeFitUtils.GetFitScale(new(0, 50), new(200, 200), axis));
    }

    [Fact]
    public void AThingIsMadeTouchable()
    {
        new Node("camera").Add<Camera>().Node.Add<ColliderCaster>();
        new Node("events").Add<EventSystem>();
        var door = new Node("door");
        door.Add<SpriteRenderer>(renderer => renderer.Sprite = new Sprite(Picture.Draw("door", 200, 200, static _ => { })));
        var taps = new List<Vector3>();
        var trigger = ObservableTriggerUtils.SetUpBoxCollider2D(ObservableTriggerUtils.SetUpTrigger<PointerClickTrigger>(door));
        R3.ObservableSubscribeExtensions.Subscribe(trigger.Events, pointer => taps.Add(InputUtils.ScreenToWorldPoint(pointer)));
        Assert.Same(trigger, ObservableTriggerUtils.SetUpTrigger<PointerClickTrigger>(door));
        Game.Step();
        Game.Input.Tap(new(1000, 560)).Forget();
        for (var i = 0; i < 10; i++)
            Game.Step();
        Assert.Equal([new(40, 20, 0)], taps);
    }

    [Theory]
    [InlineData("1212", true), InlineData("11", false), InlineData("123412", false), InlineData("31231", false), InlineData("9123123", true)]
    public void RepeatedAnswersAreFound(string answers, bool isRepeated) =>
        Assert.Equal(isRepeated, CodingUtils.IsExistRepeatPattern([.. answers.Select(letter => letter - '0')]));

    [Theory]
    [InlineData(false, new float[] { 0, 0, 0, 1, -1, 0, 0, 0 }), InlineData(true, new float[] { 0, 1, -1, 0 })]
    public void RecordingsAreKeptWithTheirChannelsInPlace(bool trim, float[] kept)
    {
        SavWav.Save("voices/mina", new SoundClip("mina", [0, 0, 0, 3, -3, 0, 0, 0], channels: 2, rate: 8000), out var folder, trim);
        var clip = WavReader.Read("mina", File.ReadAllBytes(Path.Combine(folder, "mina.wav")));
        Assert.Equal((2, 8000), (clip.Channels, clip.Rate));
        Assert.Equal(kept, clip.Samples);
        Assert.ThrowsAny<Exception>(() => SavWav.Save("../outside", clip, out _));
    }

    [Theory]
    [InlineData(CanvasMode.Overlay, 0), InlineData(CanvasMode.Camera, 0), InlineData(CanvasMode.Camera, 90)]
    public void PointsOfTheScreenLieOnPartsOfAnInterface(CanvasMode mode, float turn)
    {
        var camera = Game.Screen.MainCamera!;
        camera.Node.LocalPosition = new(500, 0, -1000);
        var canvas = UiNodes.Canvas("canvas", mode);
        var bar = canvas.Panel(Color.White).Place(new(0.5f), new(100, 0), new(400, 40)).Rect;
        bar.Node.LocalAngles = new(0, 0, turn);
        Game.Step();

        var end = new Vector2(960 + 100, 540) + (turn == 0 ? new Vector2(190, 0) : new Vector2(0, 190));
        var seenBy = mode == CanvasMode.Overlay ? null : camera;
        Assert.True(UIUtils.ContainsScreenPointInRectTransform(bar, end, out var local, seenBy));
        Assert.Equal(190, local.X, 0.01f);
        Assert.False(bar.ExContainsScreenPoint(end + new Vector2(30, 30), seenBy));
        Assert.Equal(400, MathF.Max(MathF.Abs(UIUtils.GetScreenRect(bar, seenBy).Width), UIUtils.GetScreenRect(bar, seenBy).Height), 0.01f);
    }

    private void Tell(string what) => _told.Add(what);

    private sealed class EffectOwner : Component;
}
