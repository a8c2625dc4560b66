namespace Tovana.Engine.Tests;

public sealed class TweenTests : GameTests
{
    private readonly Node _node;
    private readonly List<string> _heard = [];

    public TweenTests() => _node = new Node("box");

    [Theory]
    [InlineData(true, 4, 100, 0), InlineData(false, 4, 0, 100), InlineData(true, 0, 100, 100), InlineData(true, 3, 100, 100)]
    public void LegsAreCountedThereAndBack(bool goesBack, int legs, float afterOne, float atEnd)
    {
        var ended = 0;
        var tween = _node.MoveXTo(100, 0.5f).Ease(Ease.Linear).OnLeg(() => ended++);
        _ = goesBack ? tween.BackAndForth(legs) : tween.Repeat(legs);
        Run(0.5f);
        Assert.Equal(afterOne, _node.Position.X, 0.5f);
        Run(2);
        Assert.Equal((atEnd, Math.Max(1, legs), false), (_node.Position.X, ended, tween.IsActive));
    }

    [Fact]
    public void KillingKeepsTheValueCompletingJumpsToTheEndAndBothFreeTheAwaiter()
    {
        var killed = _node.MoveXTo(100, 1).Ease(Ease.Linear).OnComplete(() => _heard.Add("killed"));
        var completed = _node.MoveYTo(100, 1).OnComplete(() => _heard.Add("completed"));
        var endless = _node.ScaleTo(2, 1).BackAndForth();
        var awaiters = Task.WhenAll(killed.Finished(), completed.Finished());
        Run(0.5f);
        killed.Kill();
        completed.Complete();
        endless.Complete();
        Run(0.1f);
        AssertAt(50, 100);
        Assert.Equal(["completed"], _heard);
        Assert.True(awaiters.IsCompletedSuccessfully && endless.IsActive);
    }

    [Fact]
    public void CancellingTheAwaiterKillsTheTween()
    {
        using var source = new CancellationTokenSource();
        var tween = _node.MoveXTo(100, 1);
        var awaiter = tween.Finished(source.Token);
        Run(0.2f);
        source.Cancel();
        Assert.True(awaiter.IsCanceled && !tween.IsActive);
        Assert.True(_node.MoveXTo(100, 1).Finished(source.Token).IsCanceled);
    }

    [Fact]
    public void TheStartIsReadAtItsTurnUnlessItIsGiven()
    {
        _node.MoveXTo(100, 1).After(0.5f).Ease(Ease.Linear);
        _node.MoveYTo(100, 1).From(50).Ease(Ease.Linear);
        Assert.Equal((0, 50), (_node.Position.X, _node.Position.Y));
        Run(0.4f);
        _node.Position = new Vector3(80, 0, 0);
        Run(0.6f);
        AssertAt(90, 100);
    }

    [Fact]
    public void ASequenceRunsItsStepsInOrderInEveryLeg()
    {
        var sequence = _node.MoveXTo(100, 0.2f)
            .Then(() => _heard.Add($"call at {_node.Position.X:0}"))
            .Wait(0.1f)
            .Then(_node.ScaleTo(2, 0.2f).OnComplete(() => _heard.Add("scaled")))
            .Repeat(2);
        Run(0.55f);
        Assert.True(_node.Position.X < 60, "The second leg starts over.");
        Run(1);
        Assert.Equal(["call at 100", "scaled", "call at 100", "scaled"], _heard);
        Assert.Equal((false, 2), (sequence.IsActive, _node.LocalScale.X));
    }

    [Fact]
    public void ASequenceGoesBackWithoutCallingAndSwingsWithItsEase()
    {
        var there = _node.MoveXTo(100, 0.3f).Then(_node.MoveXTo(0, 0.3f)).Then(_node.MoveYTo(100, 0.4f)).Then(() => _heard.Add("end"));
        there.Ease(Ease.OutElastic).BackAndForth(2);
        Run(1);
        AssertAt(0, 100);
        Run(1);
        AssertAt(0, 0);
        Assert.Equal(["end"], _heard);
    }

    [Fact]
    public void WhatIsAddedToASequenceLateDoesNotPlayAndHoldsNobodyUp()
    {
        var stopped = new Sequence();
        stopped.OnBegin(stopped.Kill).Then(_node.MoveXTo(100, 1)).Then(() => _heard.Add("stopped"));
        var empty = new Sequence().OnComplete(() => _heard.Add("empty"));
        Run(0.1f);
        var late = _node.MoveYTo(100, 1);
        empty.Then(late);
        var awaiter = late.Finished();
        Run(1.1f);
        Assert.Equal(Vector3.Zero, _node.Position);
        Assert.Equal(["empty"], _heard);
        Assert.True(awaiter.IsCompleted);
    }

    [Fact]
    public void AZeroLengthTweenLandsBeforeTheNextPictureButNotInsideTheCall()
    {
        var late = _node.Add<LateMover>();
        Game.Step();
        Assert.Equal(0, late.SeenInCall);
        Assert.Equal(7, _node.Position.X);
    }

    [Fact]
    public void ATweenEndsBeforeAWaitOfTheSameLength()
    {
        _node.MoveXTo(1, 1).OnComplete(() => _heard.Add("tween"));
        Wait.Seconds(1).ContinueWith(_ => _heard.Add("wait"), TaskContinuationOptions.ExecuteSynchronously);
        Run(1.1f);
        Assert.Equal(["tween", "wait"], _heard);
    }

    [Fact]
    public void APauseStopsAllButUnscaledTweens()
    {
        Game.Clock.TimeScale = 0;
        _node.MoveXTo(100, 0.5f);
        new Sequence().Then(_node.MoveYTo(100, 0.5f)).Unscaled();
        for (var i = 0; i < 60; i++)
            Game.Step();
        Assert.Equal((0, 100), (_node.Position.X, _node.Position.Y));
    }

    [Fact]
    public void AllTweensOfATargetAreSteeredTogether()
    {
        var other = new Node("other");
        _node.MoveXTo(100, 1).Ease(Ease.Linear);
        new Sequence().Then(_node.MoveYTo(100, 1)).With(other.MoveXTo(100, 1));
        Run(0.5f);
        Assert.Equal(1, Game.Tweens.Pause(_node));
        Run(0.1f);
        Assert.Equal(50, _node.Position.X, 0.1f);
        Assert.Equal(1, Game.Tweens.Rewind(_node));
        Assert.Equal(0, _node.Position.X);
        Assert.Equal(2, Game.Tweens.Kill(_node));
        Assert.False(Game.Tweens.IsAnyPlaying(_node));
        Assert.True(Game.Tweens.IsAnyPlaying(other));
        Run(0.5f);
        Assert.Equal(100, other.Position.X);
    }

    [Fact]
    public void ATweenEndsQuietlyWithItsTargetOrOwner()
    {
        var owner = new Node("owner");
        var awaiters = Task.WhenAll(_node.MoveXTo(100, 1).Finished(), Tween.Between(0, 1, 1, _ => { }).On(owner).BackAndForth().Finished());
        Run(0.1f);
        _node.Destroy();
        owner.Destroy();
        Game.Step();
        Assert.True(awaiters.IsCompletedSuccessfully);
        Assert.Empty(Failures);
    }

    [Fact]
    public void AFailingCallbackIsLoggedAndTheRestGoesOn()
    {
        var tween = _node.MoveXTo(100, 0.1f).OnComplete(() => throw new InvalidOperationException("broken")).OnComplete(() => _heard.Add("next"));
        var awaiter = tween.Finished();
        Run(0.2f);
        Assert.Equal(["next"], _heard);
        Assert.True(awaiter.IsCompletedSuccessfully);
        Assert.Single(Failures);
    }

    [Fact]
    public void ARouteTellsEachPointOnceInOrderAlsoInOneLongFrame()
    {
        Vector3 a = new(100, 0, 0), b = new(100, 100, 0);
        foreach (var route in new[] { Route.Straight(Vector3.Zero, a, a, b, b), Route.Smooth(Vector3.Zero, a, a, b, b) })
        {
            var points = new List<int>();
            _node.Position = Vector3.Zero;
            _node.MoveAlong(route, 0.05f).OnPoint(points.Add);
            Game.Step(0);
            Assert.Equal([0], points);
            Game.Step(0.09f);
            Assert.Equal([0, 1, 2, 3, 4], points);
            Assert.Equal(b, _node.Position);
        }
    }

    [Fact]
    public void ASpeedGivesTheLengthOfTheWay()
    {
        var straight = _node.MoveTo(new Vector2(300, 400), 250).AsSpeed();
        var route = _node.MoveAlong(Route.Straight(new Vector3(100, 0, 0), new Vector3(100, 100, 0)), 100).AsSpeed();
        Assert.Equal((2, 2), (straight.Length, route.Length));
    }

    [Theory]
    [InlineData(1 / 60f, float.PositiveInfinity), InlineData(1 / 10f, float.PositiveInfinity), InlineData(1 / 60f, 200)]
    public void ASmoothStepArrivesAndNeitherPassesTheGoalNorItsHighestSpeed(float step, float fastest)
    {
        var (place, speed) = (0f, 0f);
        for (var time = 0f; time < 3; time += step)
        {
            var next = Smoothing.Step(place, 100, ref speed, 0.2f, step, fastest);
            Assert.InRange(next, place, MathF.Min(100, place + (fastest * step * 1.001f)));
            place = next;
        }
        Assert.Equal(100, place, 0.1f);
    }

    [Fact]
    public void AThousandRunningTweensAllocateNothing()
    {
        for (var i = 0; i < 1000; i++)
            new Node().MoveTo(new Vector2(i, 100), 1).BackAndForth();
        Run(0.2f);
        Assert.Equal(0, Allocation.Of(() =>
        {
            for (var i = 0; i < 100; i++)
                Game.Tweens.Run();
        }));
    }

    private void AssertAt(float x, float y)
    {
        Assert.Equal(x, _node.Position.X, 0.1f);
        Assert.Equal(y, _node.Position.Y, 0.1f);
    }

    private sealed class LateMover : Component
    {
        public float SeenInCall { get; private set; } = -1;

        protected override void OnLateUpdate()
        {
            if (SeenInCall >= 0)
                return;
            Node.MoveXTo(7, 0);
            SeenInCall = Node.Position.X;
        }
    }
}
