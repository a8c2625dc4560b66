using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Spine;
using Tovana.Stock;
using Tovana.VaskLab;

namespace Tovana.Kits.Tests;

/// <summary>Tracks and timed events on a figure.</summary>
public sealed class FigureTests : GameTests
{
    private readonly Node _node;
    private readonly List<string> _played = [];

    public FigureTests()
    {
        _node = new Node("friend");
        _node.Add<SkeletonRenderer>(static figure => figure.Data = Cast.Bimo);
    }

    [Fact]
    public void ATrackPlaysItsPartsInOrderAndThenTheDefault()
    {
        var friend = new Friend(_node, _played);
        friend.SetTrack(new Sequential().Add("touch").Add(() => _played.Add("bell")).Add("correct", 2));
        Run(8);
        Assert.Equal(["touch", "bell", "correct", "correct", "default"], _played);
    }

    [Fact]
    public void AnActionMaySetAnotherTrack()
    {
        var friend = new Friend(_node, _played);
        friend.SetTrack(new Sequential().Add("touch").Add(() => friend.SetTrack("wrong")).Add("correct"));
        Run(4);
        Assert.Equal(["touch", "wrong", "default"], _played);
    }

    [Fact]
    public void ChanceNeverPicksTheSameTooOften()
    {
        var friend = new Friend(_node, _played);
        friend.SetTrack(new Randomly(maxSameChoiceCnt: 1).Add("touch").Add("correct"), repeatCnt: 20);
        Run(30);
        Assert.True(_played.Count > 20);
        Assert.All(_played.Zip(_played.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));
    }

    [Fact]
    public void TimedEventsHappenOnceOrInEveryRoundAndEndWithTheAnimation()
    {
        var state = _node.Get<SkeletonRenderer>()!.State;
        var handler = SpineEventHandler.Create(_node, state);
        handler.AddEventData(new("idle", 0.3f, loop: true, () => _played.Add("round")));
        handler.AddEventData(new("idle", 0.5f, loop: false, () => _played.Add("once")));
        var length = state.Set(0, "idle", loop: true).Duration;
        Run(length * 2.5f);
        Assert.Equal(["round", "once", "round", "round"], _played);
        state.Set(0, "touch");
        Run(length);
        Assert.Equal(4, _played.Count);
    }

    [Fact]
    public void AnAnimationThatPlaysAlreadyIsNotStartedAgain()
    {
        var state = _node.Get<SkeletonRenderer>()!.State;
        var entry = state.ExSetUninterruptedAnimation(0, "idle", loop: false);
        Run(0.5f);
        Assert.Same(entry, state.ExSetUninterruptedAnimation(0, "idle", loop: true));
        Assert.True(entry.Loop && entry.TrackTime > 0.4f);
    }

    /// <summary>A friend has "touch", but the lecture knows it as "touch01".</summary>
    [Fact]
    public void AnAnimationGoesByTheNameThatItWasAskedFor()
    {
        var state = _node.Get<SkeletonRenderer>()!.State;
        SpineEventHandler.Create(_node, state).AddEventData(new("touch01", 0.3f, loop: false, () => _played.Add("bell")));
        var entry = state.ExSetUninterruptedAnimation(0, "touch01", loop: false);
        Assert.True(state.ExIsPlayingAnimation("touch01") && state.ExIsPlayingAnimation("touch"));
        Assert.False(state.ExIsPlayingAnimation("touch02"));
        Run(0.5f);
        Assert.Equal(["bell"], _played);
        Assert.Same(entry, state.ExSetUninterruptedAnimation(0, "touch01", loop: false));
    }

    /// <summary>What moves a figure scales its node, and often ends at 1.</summary>
    [Fact]
    public void AFigureHasASizeOfItsOwnAndSoHasWhatItHolds()
    {
        var small = new Node("stage").Figure(Cast.Bimo, new(100, 0), size: 0.5f);
        var held = new Node("apple", small.Bone("hand"));
        Run(0.1f);
        Assert.Equal((1, 0.5f), (small.Node.Scale.X, held.Scale.X));
        var hand = held.Position - small.Node.Position;
        Assert.Equal(Cast.Bimo.Bounds.Height / 2, small.LocalBounds.Height);
        small.Size = 1;
        Run(0.001f);
        Assert.Equal(2 * hand.Y, held.Position.Y, 3f);
    }

    [Fact]
    public void ALoopOfChanceGoesOnAlsoWhenNothingPlayedBefore()
    {
        var controller = _node.Add<MonoSpineController>();
        controller.AnimationState.Clear(0);
        var begun = 0;
        controller.AnimationState.Start += _ => begun++;
        controller.AddRandomAnimationLoop(["touch", "correct"]);
        Run(6);
        Assert.True(begun > 3);
    }

    private sealed class Friend : VaskSpineAnimationBase
    {
        private readonly List<string> _played;

        public Friend(Node node, List<string> played) : base(node)
        {
            _played = played;
            OnAnimationStart += props => played.Add(props.Name!);
        }

        public override void PlayDefault() => _played.Add("default");
    }
}
