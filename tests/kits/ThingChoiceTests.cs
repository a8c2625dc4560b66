using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Three tools that each speak for a second. The child takes one.</summary>
public sealed class ThingChoiceTests : PlayedStage
{
    [Fact]
    public void WhatWasTouchedLastIsTakenAndCutsTheOthersOff()
    {
        SceneBasics.Add();
        var stage = Begin<Tools>(static stage =>
        {
            stage.All = [.. Arrange.Row(3, 300).Select((at, i) => stage.Node.Picture(Pictures.Get("hammer"), at, 200).Node)];
            foreach (var tool in stage.All)
                tool.Area(new(200));
            stage.Choice = TellingThings.AddChoice(stage.Node, tick: new(0, -300), order: 1, stage.All);
        });
        Tap(stage.All[0], 0.3f);
        Tap(stage.All[2], 1.2f);
        Tap(stage.All[1], 1.2f);
        Assert.Equal("0, 2, 2 heard, 1, 1 heard", string.Join(", ", stage.Told));
        Assert.Null(stage.Taken);
        Tap(Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).OfType<Move.Tap>().First().Thing, 0.5f);
        Assert.Equal(stage.All[1], stage.Taken);
    }

    private void Tap(Node thing, float seconds)
    {
        Game.Input.Tap(Game.Screen.MainCamera!.WorldToScreen(thing.Position)).Forget();
        Step(seconds);
    }

    private sealed class Tools : StageBase
    {
        public Node[] All = [];
        public TellingThings Choice = null!;
        public Node? Taken;

        public List<string> Told { get; } = [];

        protected override async Task Run() => Taken = await Choice.Choose(Tell, "", Visit);

        private async Task Tell(Node tool)
        {
            var number = $"{Array.IndexOf(All, tool)}";
            Told.Add(number);
            await Pause(1);
            Told.Add($"{number} heard");
        }
    }
}
