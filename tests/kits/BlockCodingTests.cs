using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Scripts of blocks, built by a finger.</summary>
public sealed class BlockCodingTests : RunningApp
{
    private static readonly BlockKind[] s_kinds =
    [
        new(Letter.A, Pictures.Star, Colors.Red),
        new(Letter.B, Pictures.Star, Colors.Blue),
        BlockKind.Repeat(Letter.Repeat),
        BlockKind.If(Letter.If, Colors.Purple, Pictures.Star, Pictures.Get("apple")),
    ];

    public BlockCodingTests() => SceneBasics.Add();

    private enum Letter
    {
        A,
        B,
        Repeat,
        If,
    }

    /// <summary>A letter and where its block is let go, seen from the script's left edge. Frames stand in brackets.</summary>
    [Theory]
    [InlineData("A60 B180", "AB")]
    [InlineData("A60 B900", "AB")]
    [InlineData("A60 B40", "BA")]
    [InlineData("A60 A180 B120", "ABA")]
    [InlineData("R60 A80", "(A)")]
    [InlineData("R60 A80 B230", "(AB)")]
    [InlineData("R60 A80 B60", "(BA)")]
    [InlineData("R60 A5", "A()")]
    [InlineData("R60 A400", "()A")]
    [InlineData("A60 B180 R96", "(A)B")]
    [InlineData("R60 R80", "()()")]
    [InlineData("I60 A150 B150", "(A)B")]
    [InlineData("R60 A80 I300", "(A)()")]
    public void BlocksLieWhereTheyAreLetGo(string drops, string script)
    {
        var stage = Begin(static stage => stage.AddCoding(s_kinds));
        foreach (var drop in drops.Split(' '))
            Lay(stage, drop[0], float.Parse(drop[1..], System.Globalization.CultureInfo.InvariantCulture));
        Assert.Equal(script, Read(stage.codingController.RootBlock));
        // They lie side by side, and none in another one.
        var blocks = stage.codingController.RootBlock.Blocks;
        Assert.All(blocks.Zip(blocks.Skip(1)), static pair => Assert.InRange(pair.Second.Rect.Left - pair.First.Rect.Right, 0, 10));
    }

    [Fact]
    public void WhatDoesNotFitInOrFallsBesideGoesAwayAndThePaletteIsNeverEmpty()
    {
        var stage = Begin(static stage => stage.AddCoding(s_kinds));
        for (var i = 0; i < 12; i++)
            Lay(stage, 'A', 1160);
        var script = stage.codingController.RootBlock;
        Assert.Equal(9, script.Blocks.Count);
        var destroyed = new List<PlavoCommandBlock>();
        stage.codingController.OnBlockDestroy += destroyed.Add;
        var second = script.Blocks[1];
        Carry(second.Node.Position, new(0, 300, 0));
        Assert.Equal([second], destroyed);
        Assert.Equal(8, script.Blocks.Count);
        Assert.All(s_kinds, kind => Assert.True(stage.codingController.BlockPanel.SampleOf(kind.Command).IsAlive));
    }

    [Fact]
    public void AScriptRunsFromLeftToRightWithItsRepeatsAndOnlyWhenNothingInItIsEmpty()
    {
        var stage = Begin(static stage => stage.AddCoding(s_kinds));
        Assert.False(stage.playButton.Interactable);
        Lay(stage, 'A', 60);
        Lay(stage, 'R', 900);
        Assert.False(stage.playButton.Interactable);
        Lay(stage, 'B', 250);
        Assert.True(stage.playButton.Interactable);
        var frame = (PlavoRepeatCommandBlock)stage.codingController.RootBlock.Blocks[1];
        frame.SetNumber(1);
        Press(stage.playButton.Node);
        Assert.False(stage.Interact!.CanInteract);
        Step(7);
        Assert.Equal("ABBB", string.Concat(stage.Done));
        Assert.True(stage.Interact.CanInteract);
    }

    [Fact]
    public void HelpLeadsFromAnyScriptToTheAnswer()
    {
        var stage = Begin(static stage =>
        {
            stage.AddCoding(s_kinds);
            stage.AddRounds(Letter.Repeat);
            stage.answer = [Letter.A, ScriptStep.Repeat(Letter.Repeat, 4, Letter.B, Letter.A), Letter.B];
        });
        Lay(stage, 'B', 60);
        Lay(stage, 'R', 900);
        Lay(stage, 'B', 250);
        for (var moves = 0; moves < 20 && stage.Interact!.CanInteract; moves++)
            switch (stage.NextMoves().First())
            {
                case Move.Tap(var thing):
                    Press(thing);
                    break;
                case Move.Drag(var thing, var to):
                    Carry(thing.Position, to());
                    break;
            }
        Step(12);
        Assert.Equal("ABABABABAB", string.Concat(stage.Done));
    }

    [Fact]
    public void ASlotTakesTheNewBlockForTheOldOne()
    {
        var stage = Begin(static stage => stage.AddSlots(3, s_kinds));
        var script = stage.codingController.RootBlock;
        foreach (var (letter, x) in new[] { ('B', 585f + 140), ('A', 585), ('A', 585 - 140), ('B', 585 - 140) })
        {
            Assert.False(stage.playButton.Interactable && script.Blocks.Count < 3);
            Lay(stage, letter, x);
        }
        Assert.Equal("BAB", Read(script));
        Assert.True(stage.playButton.Interactable);
        Carry(script.Blocks[1].Node.Position, new(0, 300, 0));
        Assert.Equal("BB", Read(script));
        Assert.False(stage.playButton.Interactable);
    }

    private static string Read(PlavoCommandBlockContainer line) =>
        string.Concat(line.Blocks.Select(static block => block is PlavoCommandBlockContainer frame ? $"({Read(frame)})" : $"{(Letter)block.Command}"));

    private LetterStage Begin(Action<LetterStage> build)
    {
        var share = new Node("lecture").Add<ShareData>();
        var stage = new Node("stage", share.Node, active: false).Add<LetterStage>();
        build(stage);
        share.Initialize();
        stage.Initialize("", share);
        share.currentStageData = stage;
        stage.ActivateStage();
        stage.codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Show, 0);
        stage.StartStage(null);
        stage.OpenTurn();
        Step(0.2f);
        return stage;
    }

    /// <summary>Lets go of a new block so far from the left edge of the tray.</summary>
    private void Lay(LetterStage stage, char letter, float x)
    {
        var command = letter switch { 'A' => Letter.A, 'B' => Letter.B, 'R' => Letter.Repeat, _ => Letter.If };
        Carry(stage.codingController.BlockPanel.SampleOf((int)command).Node.Position, stage.codingController.RootBlock.Node.Position + new Vector3(x - 585, 0, 0));
    }

    private void Carry(Vector3 from, Vector3 to)
    {
        Game.Input.Drag(Middle + from.AsVector2(), Middle + to.AsVector2()).Forget();
        Step(1.2f);
    }

    private void Press(Node thing) => Tap(Middle + thing.Position.AsVector2());

    /// <summary>Its commands only write down that they were carried out.</summary>
    private sealed class LetterStage : PlavoCodingStage
    {
        public List<Letter> Done { get; } = [];

        protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
        {
            await EnterCommandBlock(block, 1, run);
            Done.Add((Letter)block.Command);
            return true;
        }
    }
}
