using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CodingSlot;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;
using Tovana.Modules.Common.Wendo.Lecture.Coding.CommandBlock;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Scripts that have to be right: what a failure leaves of them, and who helps.</summary>
public sealed class CodingTaskTests : CodingTests
{
    /// <summary>A frame that is carried by its edge.</summary>
    [Fact]
    public void AFrameThatIsTakenOutMayLeaveItsBlocks()
    {
        var stage = Begin(static stage =>
        {
            stage.AddCoding(Kinds);
            ((BlockController)stage.codingController).leavesInside = true;
        });
        foreach (var (letter, x) in new[] { ('R', 60f), ('A', 80f), ('B', 230f), ('A', 600f) })
            Lay(stage, letter, x);
        var script = stage.codingController.RootBlock;
        Assert.Equal("(AB)A", Read(script));
        var frame = script.Blocks[0];
        Carry(frame.Node.Position - new Vector3((frame.Width / 2) - 10, 0, 0), new(0, 300, 0));
        Assert.Equal("ABA", Read(script));
        Assert.All(script.Blocks.Zip(script.Blocks.Skip(1)), static pair => Assert.InRange(pair.Second.Rect.Left - pair.First.Rect.Right, 0, 10));
    }

    [Fact]
    public void ASlotTakesTheNewBlockForTheOldOne()
    {
        var stage = Begin(static stage => stage.AddSlots(3, Kinds));
        var script = stage.codingController.RootBlock;
        foreach (var (letter, x) in new[] { ('B', 585f + 140), ('A', 585), ('A', 585 - 140), ('B', 585 - 140) })
        {
            Assert.False(stage.playButton.Interactable && script.Blocks.Count < 3);
            Lay(stage, letter, x);
        }
        Assert.Equal("BAB", Read(script));
        Assert.True(stage.playButton.Interactable);
        Carry(script.Blocks[0].Node.Position, script.Blocks[1].Node.Position);
        Assert.Equal(".BB", Read(script));
        Assert.False(stage.playButton.Interactable);
        // Beside the slots it goes away, though one is free.
        Lay(stage, 'A', 585 + 420);
        Carry(script.Blocks[1].Node.Position, new(0, 300, 0));
        Assert.Equal(".B.", Read(script));
    }

    [Theory]
    [InlineData("A.B")]
    [InlineData(".AB")]
    [InlineData("B..")]
    public void HelpFillsTheGapsBetweenSlotsAndChangesWhatIsWrong(string slots)
    {
        var stage = Begin(static stage =>
        {
            stage.AddSlots(3, Kinds);
            stage.answer = [Letter.A, Letter.B, Letter.B];
        });
        LayInSlots(stage, slots);
        FollowHelp(stage);
        Step(4);
        Assert.Equal("ABB", string.Concat(stage.Done));
    }

    /// <summary>What is asked for is A B B. In slots the right blocks stay where they are, in a line they close up.</summary>
    [Theory]
    [InlineData(true, true, "AAB", "A.B")]
    [InlineData(true, true, "BBA", ".B.")]
    [InlineData(true, false, "AAB", "...")]
    [InlineData(false, true, "ABA", "AB")]
    [InlineData(false, true, "BAB", "AB")]
    [InlineData(false, true, "BBA", "BB")]
    [InlineData(false, false, "AB", "")]
    public void AfterAFailureTheStageSaysWhatGoes(bool inSlots, bool keepsRight, string script, string rest)
    {
        var stage = Begin<WordStage>(stage =>
        {
            if (inSlots)
                stage.AddSlots(3, Kinds);
            else
                stage.AddCoding(Kinds);
            stage.answer = [Letter.A, Letter.B, Letter.B];
            stage.keepsRight = keepsRight;
        });
        if (inSlots)
            LayInSlots(stage, script);
        else
            foreach (var letter in script)
                Lay(stage, letter, 900);
        Press(stage.playButton.Node);
        Step(5);
        Assert.True(stage.Interact!.CanInteract);
        Assert.Equal(rest, Read(stage.codingController.RootBlock));
        // What was kept is no obstacle on the way to the answer.
        FollowHelp(stage);
        Assert.True(Game.StepUntil(() => stage.IsCompleted, 10));
    }

    [Fact]
    public void TheAnswerCanBeSeenAfterOneFailureAndStaysInSightAfterFive()
    {
        var stage = Begin<WordStage>(static stage =>
        {
            stage.AddSlots(3, Kinds);
            stage.answer = [Letter.A, Letter.B, Letter.B];
            stage.keepsRight = true;
            stage.AddHint();
        });
        var (button, answer) = (stage.codingHintData!.codingHintButton.Node, stage.codingHintData.hint);
        Assert.False(button.IsActive);
        for (var failure = 1; failure <= 5; failure++)
        {
            Assert.False(answer.IsActive);
            LayInSlots(stage, failure == 1 ? "AAB" : ".A.");
            Press(stage.playButton.Node);
            Step(5);
            Assert.True(button.IsActive);
        }
        Assert.True(answer.IsActive);
    }

    [Fact]
    public void WhatIsGivenCanNotBeTakenAndOutlastsAFailureAsItWasAtFirst()
    {
        var stage = Begin<WordStage>(static stage =>
        {
            stage.AddCoding(Kinds);
            stage.Give(Letter.A, ScriptStep.Of(Letter.If, choice: 1));
            stage.answer = [Letter.B, Letter.A, ScriptStep.Of(Letter.If, 0, Letter.B)];
        });
        var script = stage.codingController.RootBlock;
        var frame = (Drisso_PlavoIfCommandBlock)script.Blocks[1];
        foreach (var given in script.Blocks)
            Carry(given.Node.Position, new(0, 300, 0));
        // A frame isn't laid around it, either.
        Lay(stage, 'R', 96);
        Carry(script.Blocks.Single(static block => !block.IsGiven).Node.Position, new(0, 300, 0));
        Assert.Equal("A()", Read(script));
        Carry(stage.codingController.BlockPanel.SampleOf(Letter.A).Node.Position, frame.Node.Position + new Vector3(40, 0, 0));
        Assert.Equal("A(A)", Read(script));
        Press(frame.ClickArea.Node);
        Press(stage.commandBlockSelectPanelDict[Letter.If].buttons[0].Node);
        Assert.Equal(0, frame.SelectedNumber);
        Press(stage.playButton.Node);
        Step(5);
        Assert.Equal(("A()", 1), (Read(script), frame.SelectedNumber));
        // Help changes what can be changed, and lays the rest around what is given.
        FollowHelp(stage);
        Assert.Equal(("BA(B)", 0), (Read(script), frame.SelectedNumber));
    }

    [Fact]
    public void NothingElseComesIntoAGivenSlot()
    {
        var stage = Begin(static stage =>
        {
            stage.AddSlots(3, Kinds);
            stage.Give(Letter.A);
        });
        LayInSlots(stage, "BB");
        Assert.Equal("AB.", Read(stage.codingController.RootBlock));
    }

    [Fact]
    public void AMachineStopsAtTheFirstWrongBlockAndTriesAgainWithTheRightOnes()
    {
        var stage = Begin<LoggingMachine>(static stage =>
        {
            stage.AddSlots(3, Kinds);
            stage.answer = [Letter.A, Letter.B, Letter.B];
        });
        Step(1);
        LayInSlots(stage, "AAB");
        Press(stage.playButton.Node);
        Assert.True(Game.StepUntil(() => stage.Interact!.CanInteract, 20));
        Assert.Equal(("come, A0 right, to 1, A1 wrong, fail, again", "A.B"), (string.Join(", ", stage.Log), Read(stage.codingController.RootBlock)));
        stage.Log.Clear();
        FollowHelp(stage);
        Assert.True(Game.StepUntil(() => stage.IsCompleted, 20));
        Assert.Equal("A0 right, to 1, B1 right, to 2, B2 right, done", string.Join(", ", stage.Log));
    }

    /// <summary>Right or wrong: whoever has never run a script only learns so what the blocks do.</summary>
    [Fact]
    public void TheHandTapsTheButtonWhenTheFirstScriptIsWholeUntilItIsPressed()
    {
        var stage = Begin<LetterStage>(static stage =>
        {
            stage.AddSlots(2, Kinds[..2]);
            stage.answer = [Letter.A, Letter.B];
        });
        var slots = ((PlavoCodingSlotContainer)stage.codingController.RootBlock).slots;
        foreach (var slot in slots)
        {
            Assert.False(IsButtonShown(9));
            Game.Input.Drag(Middle + stage.codingController.BlockPanel.SampleOf(Letter.B).Node.Position.AsVector2(), Middle + slot.Node.Position.AsVector2()).Forget();
            Step(1);
        }
        Assert.True(IsButtonShown(4));
        Tap(Middle + new Vector2(0, 300));
        Assert.True(IsButtonShown(12));
        Tap(Middle + stage.playButton.Node.Position.AsVector2());
        Step(3);
        Assert.False(IsButtonShown(12));

        bool IsButtonShown(float seconds)
        {
            var hand = Game.Services.Get<HandMemory>();
            hand.Forget();
            Step(seconds);
            return hand.Way is [var place] && Vector3.Distance(place, stage.playButton.Node.Position) < 1;
        }
    }

    /// <summary>The letters of its answer are the right ones.</summary>
    private sealed class WordStage : CodingTaskStage
    {
        private readonly List<Letter> _done = [];

        protected override bool IsSolved => _done.SequenceEqual(answer.Select(static step => (Letter)step.Command));

        protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
        {
            await EnterCommandBlock(block, 0.5f, run);
            _done.Add((Letter)block.Command);
            return true;
        }

        protected override Task Succeed()
        {
            CompleteStage();
            return Task.CompletedTask;
        }

        protected override Task Fail() => Task.CompletedTask;

        protected override Task StartOver()
        {
            _done.Clear();
            return Task.CompletedTask;
        }
    }

    /// <summary>Writes down what it is told to do.</summary>
    private sealed class LoggingMachine : MachineStage
    {
        public List<string> Log { get; } = [];

        protected override Task Appear() => Write("come");

        protected override Task Work(PlavoCommandBlock block, int step, bool isRight, CancellationToken run) => Write($"{block.Command}{step} {(isRight ? "right" : "wrong")}");

        protected override Task GoOn(int step, CancellationToken run) => Write($"to {step}");

        protected override Task Fail() => Write("fail");

        protected override Task StartOver() => Write("again");

        protected override Task Succeed()
        {
            CompleteStage();
            return Write("done");
        }

        private Task Write(string line)
        {
            Log.Add(line);
            return Task.CompletedTask;
        }
    }
}
