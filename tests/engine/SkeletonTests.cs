/*
 * Checks how an animation state plays, queues, blends and reports animations, and how bones and
 * nodes move each other. The constructor builds a figure with a root, an arm and two animations of
 * one second: "idle" holds the arm at 0, "wave" turns it evenly to 90 degrees. Tests start entries
 * on a track, attach the log through Listen, move time on with steps of the game and compare poses
 * or the order of the messages.
 */
namespace Tovana.Engine.Tests;

public sealed class SkeletonTests : GameTests
{
    /// <summary>
    /// Messages in the order in which they came; a test clears it when it begins a second part.
    /// </summary>
    private readonly List<string> _heard = [];
    private readonly SkeletonRenderer _figure;

    public SkeletonTests()
    {
        var sprite = new Sprite(Picture.Draw("arm", 10, 40, painter => painter.Fill(Shape.Circle(5), Color.White)));
        var data = new SkeletonBuilder("figure")
            .Bone("root").Bone("arm", "root", 0, 100)
            .Slot("hand", "arm", new Attachment("empty", sprite), new Attachment("ball", sprite))
            .Animation("idle", 1, move => move.Turn("arm", (0, 0), (1, 0)).Event(0.5f, "half"))
            .Animation("wave", 1, move => move.Turn("arm", (0, 0, Ease.Linear), (1, 90)).Show("hand", (0, "ball")).Event(0, "go"))
            .Data;
        // Maps a missing name that begins with "wave" to that animation and gives null for others.
        // The lambda reads the variable when it is called, so it may refer to the data it belongs
        // to.
        data.Resolve = name => name.StartsWith("wave", StringComparison.Ordinal) ? data.FindAnimation("wave") : null;
        _figure = new Node("figure").Add<SkeletonRenderer>(view => view.Data = data);
    }

    private AnimationState State => _figure.State;

    [Fact]
    public void EveryPassCompletesAndAReplacedOneEndsBeforeTheNewOneCompletes()
    {
        Listen(State.Set(0, "idle", loop: true), "idle");
        // In 3.6 seconds the event at 0.5 comes four times, at 0.5, 1.5, 2.5 and 3.5, but only
        // three passes are full.
        Run(3.6f);
        Assert.Equal(["idle event half", "idle complete", "idle event half", "idle complete", "idle event half", "idle complete", "idle event half"], _heard);

        _heard.Clear();
        State.Start += entry => _heard.Add($"{entry.Animation!.Name} start");
        Listen(State.Set(0, "wave"), "wave");
        // Start is told inside Set, before any step. The event at time 0 waits for the first step,
        // and the old entry ends when its blend is over, before the new one completes at 1.
        Assert.Equal(["wave start"], _heard);
        Run(1.1f);
        Assert.Equal(["wave start", "wave event go", "idle end", "wave complete"], _heard);
    }

    /// <summary>
    /// A positive delay counts from the start of the entry before: 1.5 gives 1.5. Zero or less
    /// counts from the end of its pass: 0 gives 1, and -0.4 gives 1 - 0.4 = 0.6.
    /// </summary>
    [Theory]
    [InlineData(0, 1f), InlineData(1.5f, 1.5f), InlineData(-0.4f, 0.6f)]
    public void AFollowerBeginsWhenItsDelaySays(float delay, float expected)
    {
        State.Set(0, "wave");
        State.Add(0, "idle", loop: true, delay);
        var time = 0f;
        for (; State.Current()!.Animation!.Name == "wave"; time += 1 / 60f)
            Game.Step();
        // The tolerance is a little less than two steps of 1/60 second.
        Assert.Equal(expected, time, 0.03f);
    }

    [Theory]
    [InlineData("wave"), InlineData(null)]
    public void WhatComesLongAfterTheLastOneEndedStillPlaysFromItsStart(string? last)
    {
        _ = last is null ? State.SetEmpty(0) : State.Set(0, last);
        Run(5);
        // The track has been over for seconds, so the follower's time must begin now: 0.4 after
        // the next run, not 4.4.
        Listen(State.Add(0, "idle"), "idle");
        Run(0.4f);
        Assert.Equal(0.4f, State.Current()!.TrackTime, 0.05f);
        Run(0.7f);
        Assert.Equal(["idle event half", "idle complete"], _heard);
    }

    [Fact]
    public void ALoopThatIsSwitchedOffFinishesItsPass()
    {
        var idle = State.Set(0, "idle", loop: true);
        Run(2.3f);
        Listen(idle, "idle");
        // 2.3 seconds into the loop the pass stands at 0.3. Without the loop it must go on from
        // there, so the event comes at 0.5, the end at 1, and only then the queued "wave".
        idle.Loop = false;
        Assert.Equal((0.3f, false), (MathF.Round(idle.AnimationTime, 1), idle.IsComplete));
        State.Add(0, "wave");
        Run(0.6f);
        Assert.Equal(["idle event half"], _heard);
        Run(0.2f);
        Assert.Equal(("idle complete", "wave"), (_heard[^1], State.Current()!.Animation!.Name));
    }

    [Fact]
    public void AViewThatGetsAnotherFigureShowsThatOne()
    {
        State.Set(0, "wave");
        Run(0.5f);
        // New data brings a new skeleton. State is read through the figure on each use, so the
        // next Set already reaches the new one.
        _figure.Data = new SkeletonBuilder("other").Bone("root").Animation("hop", 1, static move => move.Turn("root", (0, 0), (1, 0))).Data;
        State.Set(0, "hop");
        Run(0.1f);
        Assert.Equal(("other", "hop"), (_figure.Skeleton.Data.Name, State.Current()!.Animation!.Name));
    }

    [Fact]
    public void AnUnloopedAnimationHoldsItsLastPoseAndBonesCarryNodes()
    {
        var hand = _figure.Bone("arm");
        // Without a blend the pose is exactly that of the animation, so the values can be compared
        // without a tolerance.
        State.Set(0, "wave").MixDuration = 0;
        Run(2);
        Assert.Equal((90f, 100f), (hand.LocalAngles.Z, hand.LocalPosition.Y));
        Assert.Equal("ball", _figure.Skeleton.FindSlot("hand")!.Attachment!.Name);
        Assert.True(State.Current()!.IsComplete);
    }

    [Fact]
    public void AnAnimationShowsInTheFrameInWhichItIsSetAndAFollowerSetInCompleteStartsInTheSameStep()
    {
        // With time standing still, one step only applies the pose: at 0.5 of an even turn from 0
        // to 90 that is 45.
        State.TimeScale = 0;
        State.Set(0, "wave").TrackTime = 0.5f;
        State.Current()!.MixDuration = 0;
        Game.Step();
        Assert.Equal(45, _figure.Bone("arm").LocalAngles.Z, 0.01f);

        State.TimeScale = 1;
        // The handler replaces the entry while the state is still advancing; the new one must be
        // current when that step is over.
        State.Set(0, "idle").Complete += _ => State.Set(0, "wave");
        Run(1.01f);
        Assert.Equal("wave", State.Current()!.Animation!.Name);
    }

    [Fact]
    public void AnUnknownNamePlaysTheNearestAndIsStillNotThere()
    {
        Assert.Equal("wave", State.Set(0, "wave_left").Animation!.Name);
        Assert.False(State.HasAnimation("wave_left"));
        // For "fly" Resolve gives null, and the first animation of the data, "idle", steps in.
        Assert.Same(State.Skeleton.Data.Animations[0], State.Set(0, "fly").Animation);
    }

    [Fact]
    public void WhoWaitsForAnAnimationThatIsNotThereGetsItsEnd()
    {
        // This figure has no animations at all, so there is nothing to fall back on. The entry
        // must still complete, or code that waits for it would wait for ever.
        _figure.Data = new SkeletonBuilder("bare").Bone("root").Data;
        Listen(State.Set(0, "fly"), "fly");
        Run(0.1f);
        Assert.Equal(["fly complete"], _heard);
    }

    [Fact]
    public void AnAnimationReplacedWhenItCompletesTellsNothingMoreInThatStep()
    {
        var entry = State.Set(0, "idle", loop: true);
        Listen(entry, "idle");
        entry.Complete += _ => State.Set(0, "wave");
        // One big step covers two ends of the loop. The handler replaces the entry at the first,
        // at 1, so the messages due at 1.5, 2 and 2.5 must not come.
        State.Advance(2.6f);
        Assert.Equal(["idle event half", "idle complete"], _heard);
    }

    [Fact]
    public void AFailingListenerKeepsNoOtherFromHearing()
    {
        var wave = State.Set(0, "wave");
        // The failing handler is attached first, so the others would be skipped if its exception
        // broke the chain. It has to turn up once in Failures instead.
        wave.Complete += static _ => throw new InvalidOperationException("deaf");
        Listen(wave, "wave");
        State.Complete += _ => _heard.Add("state complete");
        Run(1.1f);
        Assert.Equal(["wave event go", "wave complete", "state complete"], _heard);
        Assert.Single(Failures);
    }

    [Fact]
    public void AHigherTrackFadesOutOverTheLowerOne()
    {
        var hand = _figure.Bone("arm");
        State.Set(0, "idle", loop: true);
        State.Set(1, "wave");
        Run(1.2f);
        Assert.Equal(90, hand.LocalAngles.Z, 0.01f);
        // Fading the upper track to nothing takes 0.4 seconds. Halfway the arm is near 45, between
        // the 90 above and the 0 of "idle" below; after 0.5 seconds only the lower track is left.
        State.SetEmpty(1, 0.4f);
        Run(0.2f);
        Assert.InRange(hand.LocalAngles.Z, 30, 60);
        Run(0.3f);
        Assert.Equal(0, hand.LocalAngles.Z, 0.01f);
    }

    /// <summary>A door that closes by opening backwards still tells when it is closed.</summary>
    [Theory]
    [InlineData(false, 1), InlineData(true, 3)]
    public void AnAnimationThatRunsBackwardsTellsItsEndAtItsBeginning(bool loop, int passes)
    {
        State.TimeScale = -1;
        var entry = State.Set(0, "idle", loop);
        // Backwards from 0.99 the event at 0.5 comes after 0.49 seconds and the beginning after
        // 0.99. A loop reaches it again after 1.99 and 2.99, which makes three passes in 3.2
        // seconds; the next event would be due at 3.49.
        entry.TrackTime = 0.99f;
        Listen(entry, "idle");
        Run(3.2f);
        Assert.Equal(Enumerable.Repeat<string[]>(["idle event half", "idle complete"], passes).SelectMany(static pass => pass), _heard.Take(passes * 2));
        Assert.Equal(passes * 2, _heard.Count);
        Assert.True(entry.IsComplete);
    }

    [Fact]
    public void ANodeThatCodeMovesTakesItsBoneAndWhatItCarriesAlong()
    {
        _figure.Data = new SkeletonBuilder("crane").Bone("root").Bone("arm", "root", 0, 100, size: 2).Bone("hook", "arm", 10)
            .Animation("turn", 1, static move => move.Turn("arm", (0, 90, Ease.Linear), (1, 90))).Data;
        State.Set(0, "turn", loop: true).MixDuration = 0;
        var (arm, hook) = (_figure.Bone("arm"), _figure.Bone("hook"));
        Run(0.1f);
        // The animation only turns the arm, so position and scale set by code must last while it
        // plays.
        arm.LocalPosition += new Vector3(50, 0, 0);
        arm.LocalScale = new Vector3(1.5f, 1.5f, 1);
        Run(0.5f);
        // Bone 2 is the hook, the third one added. Its offset of 10 is turned upwards and scaled
        // by the size 2 and the node's 1.5, which gives 30 above the arm at (50, 100).
        var place = _figure.Skeleton.PlaceOf(2).Translation;
        Assert.Equal((50f, 130f), (MathF.Round(place.X, 2), MathF.Round(place.Y, 2)));
        Assert.Equal(new Vector2(50, 130), new Vector2(hook.Position.X, hook.Position.Y), (a, b) => Vector2.Distance(a, b) < 0.01f);
    }

    /// <summary>
    /// Attached after Set or Add, so it hears nothing that those calls tell at once, such as Start.
    /// The label comes from the caller and may differ from the name of the animation that really
    /// plays.
    /// </summary>
    private void Listen(TrackEntry entry, string name)
    {
        entry.Event += (_, what) => _heard.Add($"{name} event {what}");
        entry.Complete += _ => _heard.Add($"{name} complete");
        entry.End += _ => _heard.Add($"{name} end");
    }
}
