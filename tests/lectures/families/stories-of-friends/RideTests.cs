/*
 * Sets up one stage of the ticket game by hand, drags tickets to riders as a short text says, and
 * compares the counts of right and wrong drops. Riders and tickets are addressed by their index,
 * and cups by their index in the list of colours.
 */
using Tovana.App.Tests;
using Tovana.Contents.Social.SE613;
using Tovana.Stock;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Three friends like two of three cups each, so there are two ways to share the tickets.</summary>
public sealed class RideTests : RunningApp
{
    private static readonly Color[] s_cups = [Colors.Pink, Colors.Blue, Colors.Yellow];

    /// <summary>
    /// One row for each rider, with indices into the cups: the first likes blue and yellow.
    /// </summary>
    private static readonly int[][] s_likes = [[1, 2], [0, 1], [2, 0]];

    /// <summary>
    /// A drop is written as ticket-rider. After 1-0 blue is gone, so the second rider can only ride
    /// in pink; 0-2 would take that away and is wrong, although the third rider likes pink.
    /// </summary>
    [Theory]
    [InlineData("one way", "1-0 0-1 2-2", 3, 0)]
    [InlineData("the other way", "2-0 1-1 0-2", 3, 0)]
    [InlineData("after the first ticket, what another friend needs is a mistake", "1-0 0-2", 1, 1)]
    [InlineData("what nobody there likes is one", "0-0 1-0", 1, 1)]
    public void EverybodyRidesInACupThatItLikes(string _, string drops, int right, int wrong)
    {
        SceneBasics.Add();
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        // The stage stays inactive until riders, tickets and shared data are in place; only then
        // is it activated and started.
        var stage = new Node("stage", share.Node, active: false).Add<SE613_Stage>();
        stage.carousel = stage.Node.Carousel(s_cups.Length, colors: s_cups);
        stage.riders = [.. s_likes.Select((likes, i) => SE613_Rider.Add(stage.Node, Cast.Bimo, [.. likes.Select(static cup => s_cups[cup])], ("", ["", ""], ""), new((i - 1) * 300, -100), 1))];
        stage.tickets = [.. s_cups.Select((cup, i) => SE613_Ticket.Add(stage.Node, cup, new((i - 1) * 300, -420), 2))];
        stage.polite = (stage.riders[0], "");
        stage.Initialize("", share);
        stage.SetUpIndex(0, isFirstStage: true, isLastStage: true);
        share.currentStageData = stage;
        stage.ActivateStage();
        stage.StartStage(null);
        Step(1);
        foreach (var drop in drops.Split(' '))
        {
            var (ticket, rider) = (stage.tickets[drop[0] - '0'], stage.riders[drop[2] - '0']);
            // The drag is not awaited, because it only gets on while the steps below let time
            // pass.
            Game.Input.Drag(Middle + ticket.Node.Position.AsVector2(), Middle + rider.Node.Position.AsVector2() + new Vector2(0, 100)).Forget();
            Step(2.5f);
        }
        Assert.Equal((right, wrong), (stage.StageResult!.correctCount.Value, stage.StageResult.wrongCount.Value));
    }
}
