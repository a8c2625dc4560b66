using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Three fairies that each speak for a second. The button comes after two of them.</summary>
public sealed class TellingThingTests : PlayedStage
{
    private const float Second = 1.2f;

    private readonly Fairies _stage;

    public TellingThingTests()
    {
        SceneBasics.Add();
        _stage = Begin<Fairies>(static stage =>
        {
            Node[] fairies = [.. Arrange.Row(3, 300).Select((at, i) => stage.Node.Picture(Pictures.Get("woman-fairy"), at, 200).Node)];
            stage.Things = TellingThings.Add(stage.Node, button: new(0, -300), order: 1, enough: 2, fairies);
            stage.All = fairies;
        });
    }

    private Node? Shown => Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).OfType<Move.Tap>().FirstOrDefault()?.Thing;

    [Fact]
    public void TheButtonComesAfterEnoughDifferentOnes()
    {
        Touch(0, Second);
        Touch(0, Second);
        Assert.Equal(("0 heard, 0 heard", _stage.All[1]), (_stage.Heard, Shown));
        Touch(2, Second);
        Assert.DoesNotContain(Shown, _stage.All);
        Tap(Shown!);
        Assert.Equal("0 heard, 0 heard, 2 heard, over", _stage.Heard);
        Assert.Null(Shown);
    }

    [Fact]
    public void OneOfSeveralThatAreAlikeCountsForAllOfThem()
    {
        _stage.Things.Alike(_stage.All[0], _stage.All[1]);
        Touch(0, Second);
        Touch(1, Second);
        Assert.Equal(("0 heard, 1 heard", _stage.All[2]), (_stage.Heard, Shown));
        // The last one shows by itself what it does.
        Assert.True(_stage.Things.Count(_stage.All[2]));
        Tap(Shown!);
        Assert.Equal("0 heard, 1 heard, over", _stage.Heard);
    }

    [Fact]
    public void WhileOneTellsOnlyTheButtonAnswers()
    {
        Touch(0, 0.3f);
        Touch(1, Second);
        Assert.Equal("0 heard", _stage.Heard);
        Touch(1, Second);
        var button = Shown!;
        Touch(2, 0.3f);
        Tap(button);
        Step(Second);
        Assert.Equal("0 heard, 1 heard, 2, over", _stage.Heard);
    }

    [Fact]
    public void WhatCanBeCarriedCountsWhenItWasBrought()
    {
        DropPlace guest = null!;
        LoosePiece cake = null!;
        Node bell = null!;
        var cafe = Begin<Fairies>(stage =>
        {
            bell = stage.Node.Picture(Pictures.Get("bell"), new(-500, 300), 150).Node;
            bell.Area(new(150));
            cake = stage.Node.Picture(Pictures.Get("shortcake"), new(500, 300), 150).Node.Add<LoosePiece>();
            var lap = new Node("guest", stage.Node) { LocalPosition = new(500, -300, 0) };
            lap.Area(new(200));
            guest = lap.Add<DropPlace>(static place => place.Wants = static _ => false);
            stage.All = [cake.Node, bell];
            stage.Things = TellingThings.Add(stage.Node, bell, enough: 1, cake.Node);
        });
        foreach (var thing in cafe.All)
        {
            Tap(thing);
            Step(Second);
        }
        Assert.Equal(("0 heard, 1 heard", false), (cafe.Heard, cafe.Things.IsEnough));
        var way = Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).OfType<Move.Drag>().Single();
        Game.Input.Drag(Game.Screen.MainCamera!.WorldToScreen(way.Thing.Position), Game.Screen.MainCamera!.WorldToScreen(way.To())).Forget();
        Step(Second * 2);
        Assert.Equal(("0 heard, 1 heard, 0 heard", guest), (cafe.Heard, cake.Place));
        Tap(bell);
        Assert.EndsWith("over", cafe.Heard);
    }

    private void Touch(int fairy, float seconds)
    {
        Tap(_stage.All[fairy]);
        Step(seconds);
    }

    private void Tap(Node thing)
    {
        Game.Input.Tap(Game.Screen.MainCamera!.WorldToScreen(thing.Position)).Forget();
        Step(0.2f);
    }

    private sealed class Fairies : StageBase
    {
        private readonly List<string> _heard = [];

        public Node[] All = [];
        public TellingThings Things = null!;

        public string Heard => string.Join(", ", _heard);

        protected override async Task Run()
        {
            await Things.Explore(Tell, "", Visit);
            _heard.Add("over");
        }

        private async Task Tell(Node fairy)
        {
            _heard.Add($"{Array.IndexOf(All, fairy)}");
            await Pause(1);
            _heard[^1] += " heard";
        }
    }
}
