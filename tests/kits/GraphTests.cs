using Tovana.Modules.Charts;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Bars that count things.</summary>
public sealed class GraphTests : PlayedStage
{
    public GraphTests() => SceneBasics.Add();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ThingsMayArriveInAnyOrderAndTheBarEndsWhereTheyDo(bool lies)
    {
        var graph = Graph.Add(new Node("place"), default, new(Lies: lies), [new(Pictures.Star, Colors.Red, 2), new(Pictures.Star, Colors.Blue, 3)]);
        var bar = graph.Bars[0];
        var (first, second) = (bar.Reserve(), bar.Reserve());
        bar.Fill(second);
        bar.Fill(second);
        Assert.Equal((1, false), (bar.Count, bar.IsFull));
        bar.Fill(first);
        // There is no room for a third one.
        bar.Stamp();
        Assert.Equal((2, true), (bar.Count, bar.IsFull));
        var cell = bar.CellAt(1) - bar.CellAt(0);
        Assert.Equal(lies, cell.X > cell.Y);
        Assert.Equal(bar.CellAt(1) + (cell / 2), bar.Head);
        Assert.Equal(graph.Bars[1], graph.Longest);
    }

    /// <summary>Many children act just while they hear the task again.</summary>
    [Fact]
    public void WhatIsFoundIsNamedAlsoWhileSomebodySpeaks()
    {
        SoundSheet.Parse("""
            Task  narrator  Find all the stars in this picture, wherever they are!
            Name  narrator  A star!
            Wrong narrator  That's no star.
            """).AddTo(Game, "MT101");
        End(new SoundLoader(SoundUtils.MakeSoundTableAddress("MT101")).Load("MT101"));
        var stage = Begin<VisualPlayStage>(static stage =>
        {
            (stage.others, stage.wrong) = ([Thing(stage, Pictures.Get("red apple"), 0)], "Wrong");
            stage.Chart(new(500, 0), new(HasPictures: true), new Kind(Pictures.Star, Colors.Red, [Thing(stage, Pictures.Star, -300), Thing(stage, Pictures.Star, -600)], "Name"));
        });
        Step(0.5f);
        var heard = new List<string>();
        Game.Sound.Started += sound => heard.Add(sound.Clip.IsSpeech ? sound.Clip.Name : "");
        SoundLoader.SayInFull("Task");
        Tap(Middle + new Vector2(-300, 0));
        Tap(Middle);
        Assert.Equal(["A star!", "That's no star."], heard.Where(static line => line.Length > 0).Skip(1));
    }

    [Fact]
    public void OneFriendAsksForWhatIsMissingAndWhatWasFoundHearsNoMoreTaps()
    {
        var share = new Node("lecture").Add<ShareData>();
        var stage = new Node("stage", share.Node, active: false).Add<VisualPlayStage>();
        var (star, apple) = (Pictures.Star, Pictures.Get("red apple"));
        var (stars, apples) = (Thing(stage, star, -300), Thing(stage, apple, 0));
        var dog = stage.Node.Figure(Animals.Get("dog"), new(-150, -300), height: 150);
        dog.Node.Area(new(150), new(0, 75));
        stage.others = [dog.Node.Add<VisualTargetObject>(static other => other.animSelected = "dance")];
        stage.Chart(new(500, 0), new(HasPictures: true), new Kind(star, Colors.Red, [stars]), new Kind(apple, Colors.Blue, [apples]));
        stage.guides = [VisualGuideObject.Add<VisualGuideObject>(stage.Node, Cast.Bimo, new(-500, -400), 0.5f)];
        share.Initialize();
        stage.Initialize("", share);
        stage.ActivateStage();
        stage.SetUpIndex(0, isFirstStage: true, isLastStage: true);
        stage.StartStage(null);
        Step(0.5f);
        // Whoever isn't meant shows its trick to the end, however often it is touched.
        Tap(Middle + new Vector2(-150, -225));
        var trick = dog.State.Current();
        Step(0.3f);
        Tap(Middle + new Vector2(-150, -225));
        Assert.Equal((trick, "dance", 2), (dog.State.Current(), trick?.Name, stage.StageResult!.wrongCount.Value));
        Assert.Equal((star, true), (stage.guides[0].wish.Sprite?.Picture, stage.guides[0].bubble.IsActive));
        Tap(Middle + stars.Node.Position.AsVector2());
        Tap(Middle + stars.Node.Position.AsVector2());
        Assert.Equal((true, 1, false), (stars.Picked, stage.StageResult!.correctCount.Value, stage.guides[0].bubble.IsActive));
        Tap(Middle + apples.Node.Position.AsVector2());
        Assert.True(Game.StepUntil(() => stage.IsCompleted, 20));
        Assert.True(stage.chart.Bars.All(static bar => bar.IsFull));
    }

    private static VisualTargetObject Thing(StageBase stage, Picture look, float x)
    {
        var node = stage.Node.Picture(look, new(x, 0), 150).Node;
        node.Area(new(150));
        return node.Add<VisualTargetObject>();
    }
}
