using Tovana.Modules.Ulvi.Common.FieldObjectBinder;
using Tovana.Modules.Ulvi.Common.Work;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Small works that play by themselves, and fields that find their things.</summary>
public sealed class ScriptedWorkTests : GameTests
{
    private readonly Node _thing, _other;
    private readonly Counter _counter;

    public ScriptedWorkTests()
    {
        (_thing, _other) = (new("thing"), new("other") { LocalPosition = new(0, 50, 0) });
        _counter = _other.Add<Counter>();
    }

    private UlviWork Count => new UlviWorkSendMessage(_other, nameof(Counter.Count));

    [Fact]
    public void OneWaitsForTheOtherUnlessItIsToldNotTo()
    {
        var worker = Play(playOnce: true,
            new UlviWorkMovePosition(_thing, new(100, 0, 0), 1) { IsSequential = false },
            new UlviWorkScale(_thing, new(2), 1),
            Count,
            new UlviWorkDelay(1),
            Count);
        Run(0.9f);
        Assert.InRange(_thing.Position.X, 50, 99.9f);
        Assert.Equal(0, _counter.Told);
        Run(0.3f);
        Assert.Equal((1, 100f, 2f), (_counter.Told, _thing.Position.X, _thing.LocalScale.X));
        Run(1);
        Assert.Equal((2, false), (_counter.Told, worker.IsPlaying));
    }

    [Fact]
    public void AStretchIsRepeatedAsOftenAsItSaysAndBeginsAtTheSamePlace()
    {
        var worker = Play(playOnce: false,
            new UlviWorkTransformMemorize(_thing),
            new UlviWorkMovePosition(_thing, new(100, 0, 0), 0.1f) { Relative = true },
            Count,
            new UlviWorkRetry(workIndex: 0, retryCount: 3));
        Run(3);
        Assert.Equal((3, 100f), (_counter.Told, _thing.Position.X));
        // It holds at the end, and can begin anew.
        Assert.True(worker is { IsPlaying: true, IsPaused: true });
        worker.Play();
        Run(1);
        Assert.Equal(4, _counter.Told);
    }

    [Fact]
    public void ItCanBeHeldAndEndedAndARoundWithoutAnyTimeHoldsUpNobody()
    {
        var worker = Play(playOnce: true, new UlviWorkDelay(1), Count, new UlviWorkRetry(workIndex: 1));
        Run(0.5f);
        worker.Pause();
        Run(2);
        Assert.Equal(0, _counter.Told);
        worker.Resume();
        Run(0.6f);
        Assert.InRange(_counter.Told, 1, 20);
        worker.Stop();
        var told = _counter.Told;
        Run(1);
        Assert.Equal((told, false), (_counter.Told, worker.IsPlaying));
        worker.Replay(2);
        worker.Replay();
        Run(0.9f);
        Assert.Equal(told, _counter.Told);
        worker.Node.IsSwitchedOn = false;
        Assert.False(worker.IsPlaying);
    }

    [Fact]
    public void WhatMovesAlreadyGoesOnWhenTheWorkerStops()
    {
        var worker = Play(playOnce: true, new UlviWorkMovePosition(_thing, new(100, 0, 0), 1), Count);
        Run(0.5f);
        worker.Stop();
        Run(1);
        Assert.Equal((100f, 0), (_thing.Position.X, _counter.Told));
    }

    [Fact]
    public void WorksWithoutADurationAreDoneAtOnce()
    {
        var look = _thing.Picture(Pictures.Get("star"), default).Node;
        Play(playOnce: true,
            new UlviWorkAlpha(look, 0.5f),
            new UlviWorkMovePosition(look, new(0, 10, 0)) { Local = true },
            new UlviWorkSetParent(look, _other),
            new UlviWorkMoveOtherTransform(_thing, _other),
            new UlviWorkActive(look, false));
        Assert.Equal((0.5f, new(0, 60, 0), new(0, 50, 0), false), (look.Get<SortingGroup>()!.Alpha, look.Position, _thing.Position, look.IsSwitchedOn));
    }

    [Fact]
    public void AFieldFindsItsThingsAndPreparesThemOnce()
    {
        var stars = Enumerable.Range(0, 3).Select(i => new Node($"star{i}", _thing).Add<SpriteRenderer>()).ToArray();
        new Node("moon", _thing).Add<SpriteRenderer>();
        var finder = _thing.Add<Finder>();
        UlviFieldObjectBinder.FieldObjectBinding(finder);
        Assert.Equal(stars, finder.Stars.GetComponents());
        Assert.All(stars, star => Assert.Equal((5, false, _other), (star.SortingOrder, star.Node.IsSwitchedOn, star.Node.Parent)));
        stars[0].Node.IsSwitchedOn = true;
        finder.Stars.Init(_other);
        Assert.True(stars[0].Node.IsSwitchedOn);
        finder.Stars.Init(_thing);
        Assert.Empty(finder.Stars.GetComponents());
    }

    private UlviWorker Play(bool playOnce, params UlviWork[] works)
    {
        var worker = new Node("worker").Add<UlviWorker>(worker => (worker.playOnce, worker.works) = (playOnce, works));
        worker.Play();
        return worker;
    }

    private sealed class Counter : Component
    {
        public int Told { get; private set; }

        public void Count() => Told++;
    }

    private sealed class Finder : Component
    {
        public UlviFieldObject<SpriteRenderer> Stars { get; private set; } = null!;

        protected override void OnCreate() => Stars = new UlviFieldObject<SpriteRenderer>().SetFindName("star", findContains: true)
            .SetSortingOrder(5).SetActive(false).SetParent(Game.Scenes.Named("other")!);
    }
}
