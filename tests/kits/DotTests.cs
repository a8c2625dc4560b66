using Tovana.Common.Script.BaseFramework.Lecture.Guide;
using Tovana.Modules.Dots;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Numbers that children join with a finger that is often too fast.</summary>
public sealed class DotTests : RunningApp
{
    private readonly List<string> _heard = [];

    public DotTests() => SceneBasics.Add();

    [Fact]
    public void AStrokeTakesAllThatItPassesAndIsHeldAtTheGoal()
    {
        var path = DotPath.Add(new Node("stage"), DotWay.Along([new(-400, 0), new(400, 0)], 9), startNumber: 8, step: 4, size: 70, Colors.Blue);
        path.OnActiveDot += dot => _heard.Add($"{dot.number}");
        path.OnWrong += _ => _heard.Add("wrong");
        path.Begin();
        Game.Step();
        // Over the third dot's head, and far beyond the goal.
        Stroke(new(-400, 0), new(-300, 0), new(-250, 150), new(-150, 150), new(-100, 0), new(300, 0));
        Assert.Equal(["9", "11", "12"], _heard);
        Assert.All(path.Dots.Take(5), static dot => Assert.True(dot.IsReached));
        path.GoOn();
        Stroke(new(-200, 0), new(0, 0));
        Stroke(new(0, 0), new(50, 300));
        Stroke(new(0, 0), new(0, 150), new(400, 150), new(400, 0));
        Assert.Equal(["9", "11", "12", "wrong", "16"], _heard);
        Assert.Null(path.NextDot);
    }

    [Fact]
    public void ATapReachesAsFarAsAStroke()
    {
        var path = DotPath.Add(new Node("stage"), DotWay.Along([new(-400, 0), new(400, 0)], 9), startNumber: 8, step: 4, size: 70, Colors.Blue);
        path.OnActiveDot += dot => _heard.Add($"{dot.number}");
        path.Begin();
        Game.Step();
        Stroke(new Vector2(100, 0));
        Stroke(new Vector2(0, 0));
        Assert.Equal(["12"], _heard);
    }

    /// <summary>Dots reach 50 units far here, and 60 more for whoever comes close.</summary>
    [Fact]
    public void WhoeverPassesADotByAFingersBreadthHasReachedIt()
    {
        var path = DotPath.Add(new Node("stage"), DotWay.Along([new(-400, 0), new(400, 0)], 9), startNumber: 1, step: 100, size: 70, Colors.Blue);
        path.OnActiveDot += dot => _heard.Add($"{dot.number}");
        path.OnWrong += _ => _heard.Add("wrong");
        path.Begin();
        Game.Step();
        Stroke(new(-400, 0), new(-330, 100), new(-200, 100));
        Stroke(new(-200, 0), new(-100, 0));
        Stroke(new(-100, 0), new(-100, 400));
        Assert.Equal(["2", "3", "4", "wrong"], _heard);
    }

    /// <summary>Where nothing is counted in steps no dot is left out, neither by a stroke nor by a tap; the next one is joined by both.</summary>
    [Fact]
    public void WithoutGoalsDotsAreJoinedOneByOne()
    {
        var path = DotPath.Add(new Node("stage"), DotWay.Along([new(-400, 0), new(400, 0)], 9), startNumber: 1, step: 100, size: 70, Colors.Blue);
        path.OnActiveDot += dot => _heard.Add($"{dot.number}");
        path.OnWrong += _ => _heard.Add("wrong");
        path.Begin();
        Game.Step();
        Stroke(new(-400, 0), new(-400, 200), new(400, 200), new(400, 0));
        Stroke(new Vector2(-300, 0));
        Stroke(new Vector2(-100, 0));
        Stroke(new(-300, 0), new(-100, 0));
        Stroke(new(-100, 0), new(-300, 0));
        // Only from the dot that was reached last does a stroke lead on.
        Stroke(new(0, 0), new(100, 0));
        Stroke(new(-400, 0), new(200, 0));
        Assert.Equal(["wrong", "2", "wrong", "3", "4", "wrong"], _heard);
    }

    /// <summary>Whom a child shall lead it takes by the hand, not by the dot at their feet.</summary>
    [Fact]
    public void AStrokeMayBeginAtWhoeverFollowsTheFinger()
    {
        var stage = new Node("stage");
        var path = DotPath.Add(stage, DotWay.Along([new(-400, 0), new(400, 0)], 9), startNumber: 0, step: 4, size: 70, Colors.Blue);
        path.OnActiveDot += dot => _heard.Add($"{dot.number}");
        path.OnWrong += _ => _heard.Add("wrong");
        var turtle = new Node("turtle", stage) { LocalPosition = new(-400, 150, 0) };
        turtle.Area(new(100, 100));
        path.BeginsAt(turtle);
        path.Begin();
        Game.Step();
        Stroke(new(-400, 150), new(-300, 0), new(-200, 0));
        Assert.Equal(["1", "2"], _heard);
    }

    /// <summary>The child's finger stops the hand before anybody cancels the demonstration.</summary>
    [Fact]
    public void WhatTheHandDrawsIsGoneForGoodAsSoonAsTheChildBegins()
    {
        var board = DotBoard.Add(new Node("stage"), [new(-400, 0), new(0, 200), new(400, 0)], new(Size: 100, Reach: 100, Width: 20, Order: 1));
        var hand = LectureHandGuide.Create(null);
        var shown = board.Show(hand, [0, 1, 2], CancellationToken.None, andBack: true);
        Step(2);
        Assert.NotEmpty(board.Node.FindAll<LineRenderer>());
        hand.Stop();
        Step(2);
        Assert.True(shown.IsCompletedSuccessfully && !hand.Node.IsActive);
        Assert.Empty(board.Node.FindAll<LineRenderer>());
    }

    [Fact]
    public void DotsThatAreOnlyTouchedAreNotJoined()
    {
        var board = DotBoard.Add(new Node("stage"), [new(-400, 0), new(0, 200), new(400, 0)], new(Size: 100, Reach: 100, Width: 20, Order: 1));
        board.Joins = static (from, to) => to == from + 1;
        board.Joined += (from, to) => _heard.Add($"{from}-{to}");
        board.Missed += (from, to) => _heard.Add($"not {from}-{to}");
        Game.Step();
        foreach (var dot in new Vector2[] { new(-400, 0), new(0, 200), new(-400, 0), new(400, 0) })
            Stroke(dot);
        Assert.Empty(_heard);
    }

    [Theory]
    [InlineData("bear"), InlineData("giraffe"), InlineData("whale")]
    public void AnOutlineGoesOnceRoundAFigureWithDotsFarEnoughFromEachOther(string animal)
    {
        var figure = Animals.Get(animal);
        var size = 800 / figure.Bounds.Height;
        var way = DotWay.Around(Silhouette.Of(figure, size), 40);
        Assert.Equal(40 * DotWay.StepsBetween, way.Length);
        var steps = way.Zip(way.Skip(1), Vector2.Distance).ToArray();
        Assert.InRange(steps.Max() / steps.Min(), 1, 1.5f);
        Assert.InRange(way.Max(static point => point.Y) - way.Min(static point => point.Y), 700, 900);
        Assert.True(Vector2.Distance(way[0], way[^1]) < 2 * steps.Max());
    }

    private void Stroke(params Vector2[] way)
    {
        var done = Game.Input.Draw([.. way.Select(point => Game.Screen.MainCamera!.WorldToScreen(new(point, 0)))]);
        while (!done.IsCompleted)
            Game.Step();
        Game.Step();
    }
}
