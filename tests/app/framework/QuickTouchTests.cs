/*
 * Checks that touches which come while a turn is closed are kept and carried out later. The first
 * test runs a small stage whose things each close the turn for some seconds, taps them all at once
 * and waits until the remembered taps have been worked off. The second asks Interact directly
 * which repeated touches count as early.
 */
using Tovana.Common.Script.BaseFramework.Lecture.Play;

namespace Tovana.App.Tests.Framework;

/// <summary>A child who is quicker than what it sets off.</summary>
public sealed class QuickTouchTests : RunningApp
{
    /// <summary>Each takes a while, and the last one waits longer than a touch is remembered that means nothing yet.</summary>
    /// <param name="takesAnother">Whether the child has something in hand when its turn goes on.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverTouchesSeveralRightThingsAtOnceNeedNotDoSoAgain(bool takesAnother)
    {
        SceneBasics.Add();
        SoundSheet.Parse("Paint   narrator  Paint them all!").AddTo(Game, "MT101");
        End(new SoundLoader(SoundUtils.MakeSoundTableAddress("MT101")).Load("MT101"));
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        var stage = new Node("stage", share.Node).Add<SlowStage>();
        stage.Initialize("MT101", share);
        share.currentStageData = stage;
        stage.Begin();
        Step(3);
        // The first tap closes the turn for 3 seconds, so the other two come early; the last has
        // to wait about 6 seconds for its turn.
        for (var i = 0; i < SlowStage.Things; i++)
            Tap(Middle + SlowStage.PlaceOf(i));
        if (takesAnother)
        {
            // The raised count spans the moment when the turn reopens, so the remembered touches
            // must outlast that as well.
            stage.Interact!.AddInteractionCount();
            Step(SlowStage.Seconds + 0.5f);
            stage.Interact.RemoveInteractionCount();
        }
        Step(SlowStage.Things * (SlowStage.Seconds + 0.5f));
        Assert.Equal([0, 1, 2], stage.Painted);
    }

    /// <summary>Only a second tap on the same thing means nothing.</summary>
    [Theory]
    [InlineData(false, false, 0)]
    [InlineData(true, false, 1)]
    [InlineData(false, true, 2)]
    public void WhatWasTappedBeforeAnotherThingWasUsedCanBeTouchedEarly(bool takesAnother, bool touchesAnother, int remembered)
    {
        // The first touch finds the turn open and raises nothing. The same bottle after closing
        // still raises nothing, unless the count went up in between (1), or the glass was touched,
        // which counts itself and lets the bottle count again (2).
        var turn = new Interact { CanInteract = true };
        var (tapped, early) = (new Node("bottle"), 0);
        turn.TouchedEarly += (_, _) => early++;
        turn.TouchEarly(tapped, new(), static _ => { });
        if (takesAnother)
            turn.AddInteractionCount();
        turn.CanInteract = false;
        if (touchesAnother)
            turn.TouchEarly(new("glass"), new(), static _ => { });
        turn.TouchEarly(tapped, new(), static _ => { });
        Assert.Equal(remembered, early);
    }

    private sealed class SlowStage : StageBase, IKnowsNextMoves
    {
        public const int Things = 3;
        public const float Seconds = 3;

        private readonly List<Node> _things = [];

        /// <summary>
        /// Holds the order of painting; a tap carried out twice would stand here twice.
        /// </summary>
        public List<int> Painted { get; } = [];

        public static Vector2 PlaceOf(int thing) => new(300 * (thing - 1), 0);

        public void Begin()
        {
            for (var i = 0; i < Things; i++)
            {
                // A for loop has one i for all its rounds. Without this copy each handler would
                // paint number 3.
                var (number, thing) = (i, new Node($"{i}", Node) { Position = new(PlaceOf(i), 0) });
                thing.Area(new(150));
                _things.Add(thing);
                WhenTapped(thing, () => Paint(number).Forget());
            }
            GiveTask("Paint");
        }

        private async Task Paint(int thing)
        {
            Hit();
            CloseTurn();
            Painted.Add(thing);
            await Pause(Seconds);
            ReopenTurn();
        }

        IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? _things.Where((_, i) => !Painted.Contains(i)).Select(static thing => new Move.Tap(thing)) : [];
    }
}
