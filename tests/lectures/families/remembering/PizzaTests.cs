using Tovana.App.Tests;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Contents.Logic.LM606;
using Tovana.Stock;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A pizza with three toppings side by side. Below it they lie in the same order.</summary>
public sealed class PizzaTests : RunningApp
{
    private const float ShowSeconds = 5;

    private static readonly Vector2[] s_places = [new(-250, 100), new(0, 100), new(250, 100)], s_tray = [new(-250, -300), new(0, -300), new(250, -300)];

    [Theory]
    // Each pair is a topping and the place to which it is brought.
    [InlineData("00 11 22", "0 1 2", true)]
    [InlineData("00 12", "0", false)]
    [InlineData("00 12 21", "", false)]
    [InlineData("01 11 02", "1", false)]
    // On a place that is taken it is a mistake, too.
    [InlineData("00 10 12", "", false)]
    public void AfterTwoMistakesInARowAllToppingsAreLooseAgain(string drops, string placed, bool isWhole)
    {
        var stage = Start();
        foreach (var drop in drops.Split(' '))
        {
            End(Game.Input.Drag(Middle + s_tray[drop[0] - '0'], Middle + s_places[drop[1] - '0']));
            Step(ShowSeconds);
        }
        Assert.Equal(placed, string.Join(' ', Enumerable.Range(0, s_places.Length).Where(i => stage.toppingList[i].piece.Place is not null)));
        Assert.Equal(isWhole, stage.IsCompleted);
    }

    private LM606_Stage Start()
    {
        SceneBasics.Add();
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        var stage = new Node("stage", share.Node, active: false).Add<LM606_Stage>();
        (stage.currentPizza, stage.guest) = (new("pizza", stage.Node), stage.Node.Figure(Cast.Bimo, new(-700, -500), 0.5f));
        foreach (var (place, tray) in s_places.Zip(s_tray))
        {
            var (goal, piece) = (new Node("place", stage.currentPizza) { LocalPosition = new(place, 0) }, stage.currentPizza.Picture(Things.Card("1"), tray, 100).Node);
            goal.Area(new(220));
            piece.Area(new(100));
            var loose = piece.Add<LoosePiece>();
            var there = goal.Add<DropPlace>(there => (there.Takes, there.IsForOneKind) = (other => other == loose, true));
            stage.toppingList.Add(piece.Add<LM606_Topping>(topping => (topping.piece, topping.place) = (loose, there)));
        }
        stage.Initialize("", share);
        stage.ActivateStage();
        stage.StartStage(null);
        Step(ShowSeconds);
        return stage;
    }
}
