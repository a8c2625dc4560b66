using Tovana.Modules.Common.Holvan;
using Tovana.Modules.Common.Plavo.Spine;
using Tovana.Modules.Common.Selk;
using Tovana.Modules.Common.Trovik;
using Tovana.Modules.Common.Wendo;
using Tovana.Modules.Ulvi.Common;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>All ways to tell a figure what to do, each on a friend whose animations are written down as they begin.</summary>
public sealed class CharacterTests : GameTests
{
    private readonly Node _node;
    private readonly SkeletonRenderer _figure;
    private readonly List<string> _played = [];

    public CharacterTests()
    {
        _node = new Node("friend");
        _figure = _node.Add<SkeletonRenderer>(static figure => figure.Data = Cast.Bimo);
        _figure.State.Start += entry => _played.Add(entry.Name);
    }

    private float LengthOf(string name) => Cast.Bimo.FindAnimation(name)!.Length;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void AFigureGoesBackToItsStateAndFromStepToStep(float speed)
    {
        var friend = _node.Add<DrissoMonoSpineController>(friend => friend.states = [new("Idle", "idle"), new("Show", new("touch", 0.5f), new("correct", 1))]);
        Run(0.1f);
        friend.SetAnimationTimeScale(speed);
        friend.SetState("Show");
        Run(1.7f);
        var length = friend.SetAnimation("wrong");
        Assert.Equal(LengthOf("wrong") / speed, length);
        Run(length + 0.1f);
        friend.SetState("Walk");
        Assert.Equal(["idle", "touch", "correct", "touch", "wrong", "touch", "Walk"], _played);
    }

    [Fact]
    public void StatesAndAnimationsBringWhatHappensWithThem()
    {
        var heard = new List<string>();
        var friend = _node.Add<DrissoMonoSpineController>(friend =>
        {
            friend.states = [new("Idle", "idle") { stateEvent = [new(() => heard.Add("hum"), 1)], startEvent = () => heard.Add("hello") }];
            friend.animationEvents = [new("touch", 50, () => heard.Add("boing"))];
        });
        // It is there before the lecture begins, and moves, but makes no sound.
        Run(1.5f);
        Assert.Equal(["idle"], _played);
        Assert.Empty(heard);
        friend.SetState("Idle");
        Run(1.5f);
        Assert.Equal(["hello", "hum", "hum"], heard);
        friend.SetAnimation("touch", endAction: () => heard.Add("end"));
        Run(LengthOf("touch") + 1.5f);
        Assert.Equal(["hello", "hum", "hum", "boing", "end"], heard);
    }

    [Fact]
    public void AnAnimationIsRepeatedAsOftenAsAskedAndThenTells()
    {
        var player = SpineAnimationPlayer.CreatePlayer(_node);
        var (passes, ends) = (0, 0);
        _figure.State.Complete += _ => passes++;
        player.PlayRepeat("touch", 3, () => ends++);
        Run((LengthOf("touch") * 5) + 0.1f);
        Assert.Equal((3, 1), (passes, ends));
    }

    [Fact]
    public async Task ABeginningALoopAndAnEndFollowEachOtherUntilSomethingElsePlays()
    {
        var player = SpineAnimationPlayer.CreatePlayer(_node);
        player.PlayStartLoopEnd(new("touch", "idle", "correct"), loopDuration: 2);
        Run(LengthOf("touch") + 1.9f);
        Assert.Equal(["touch", "idle"], _played);
        Run(0.2f);
        Assert.Equal("correct", _played[^1]);

        var ending = player.PlayAsync("wrong");
        player.PlayStartLoopEnd(new("touch", "idle", "correct"), loopDuration: 2);
        player.Play("smile");
        Run(5);
        Assert.Equal("smile", _played[^1]);
        Assert.True(ending.IsCompleted);
        await ending;
    }

    [Fact]
    public void AfterOneThingAFigureGoesOnWithWhatItDidBefore()
    {
        var friend = _node.Add<Trovik_SpineAttribute>();
        friend.PlayLoopAnimation("idle");
        friend.PlayAnimation("touch");
        Run(LengthOf("touch") + 0.1f);
        friend.PlayAnimationNextCross("wrong", "touch", "correct");
        Run(LengthOf("wrong") + LengthOf("touch") + LengthOf("correct") + 0.1f);
        friend.StopCrossLoopAnimation();
        Run(5);
        Assert.Equal(["idle", "touch", "idle", "wrong", "touch", "correct", "touch"], _played);
        friend.PlayCrossLoopAnimation("wrong", "correct");
        friend.PlayAnimation("wrong", "idle");
        Run(5);
        Assert.Equal(["wrong", "idle"], _played[7..]);
    }

    [Fact]
    public void RequestsComeOneByOneAndThenTheDefault()
    {
        var dancer = _node.Add<Dancer>();
        dancer.SetAnimation(new RepetitiveEnumerator<PlavoSpineAniInfo>(
            new RandomlyEnumerator<PlavoSpineAniInfo>().Add(new PlavoSpineAniInfo("touch")).Add(new PlavoSpineAniInfo("wrong")).SetProbabilities(1, 0), 2));
        Run((LengthOf("touch") * 2) + 0.1f);
        Assert.Equal(["touch", "touch", "dance"], _played);
        Assert.Empty(new RepetitiveEnumerator<int>([]));
        var passes = 0;
        Assert.Equal([7, 7], new RepetitiveEnumerator<int>(new[] { 7 }.Where(_ => ++passes % 3 == 0)).Take(2));
    }

    [Fact]
    public void WhatAFigureDoesByChanceEndsWithTheNextWord()
    {
        var player = _node.Add<UlviSpinePlayer>();
        player.PlayIdleLoop(_figure, ["touch", "correct"], interval: 0.2f, neverShowRelay: true);
        Run(8);
        Assert.True(_played.Count > 3);
        Assert.All(_played.Zip(_played.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));
        player.SetAnimation(_figure, "idle", loop: true);
        Run(4);
        Assert.Equal("idle", _played[^1]);
    }

    [Fact]
    public void ANewWordReplacesWhatWasToComeAfterTheLast()
    {
        var friends = new Node("friends").Add<SpineAnimationController>(friends => friends.spineAnimPlayers["Main"] = _node.Add<SpineAnimPlayer>());
        friends.CharacterActionLoopAndSlow("Main", "walk", 500, backAniName: "correct");
        Run(0.3f);
        friends.CharacterActionLoopAndSlow("Main", "walk", 500);
        Run(3);
        Assert.Equal(["walk", "walk", "idle"], _played);
    }

    [Fact]
    public void AFriendHoldsStillUntilTheNextWord()
    {
        var friends = new Node("friends").Add<SpineAnimationController>(friends => friends.spineAnimPlayers["Main"] = _node.Add<SpineAnimPlayer>());
        var head = _figure.Bone("head");
        friends.StopAni("Main", "jump");
        Run(0.1f);
        var held = head.Position;
        Run(0.4f);
        Assert.Equal(held, head.Position);
        friends.CharacterAction("Main", "jump");
        Run(0.4f);
        Assert.NotEqual(held, head.Position);
    }

    [Fact]
    public void AFriendLooksAfterWhatIsCarriedAbout()
    {
        var friend = _node.Add<SpineBlendingAnimPlayer>();
        var head = _figure.Bone("head");
        Run(0.1f);
        var rest = head.Position;
        friend.DragStart(new Node("coin") { Position = new(900, rest.Y, 0) });
        Run(2);
        Assert.InRange(head.Position.X - rest.X, 14, 17);
        friend.DragEnd();
        Run(3);
        Assert.Equal(rest.X, head.Position.X, 0.5f);
    }

    private sealed class Dancer : PlavoSpineAnimator
    {
        protected override void PlayDefault() => AnimationState.Set(0, "dance", loop: true);
    }
}
