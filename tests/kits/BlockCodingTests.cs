using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CodingSlot;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;
using Tovana.Modules.Common.Wendo.Lecture.Coding;
using Tovana.Modules.Common.Wendo.Lecture.Coding.CommandBlock;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Scripts of blocks, built by a finger.</summary>
public sealed class BlockCodingTests : RunningApp
{
    private static readonly BlockKind[] s_kinds =
    [
        new(Letter.A, Pictures.Star, Colors.Red),
        new(Letter.B, Pictures.Star, Colors.Blue),
        BlockKind.Repeat(),
        BlockKind.If(Letter.If, Colors.Purple, (Fruit.Star, Pictures.Star), (Fruit.Apple, Pictures.Get("apple"))),
    ];

    /// <summary>Tools that lie in frames only, and a frame that is only given.</summary>
    private static readonly BlockKind[] s_tools =
    [
        .. s_kinds[..2].Select(static kind => kind with { IsForFrames = true }),
        s_kinds[3],
        BlockKind.Forever() with { IsInPalette = false },
    ];

    public BlockCodingTests() => SceneBasics.Add();

    private enum Letter
    {
        A,
        B,
        If,
    }

    private enum Fruit
    {
        Star,
        Apple,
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

    /// <summary>Whatever somebody has laid without a plan: frames in odd places, too much, a full line.</summary>
    [Theory]
    [InlineData("ABBBA", 1)]
    [InlineData("ABABABBB", 2)]
    [InlineData("AABAABAABAAB", 3)]
    public void HelpLeadsFromAnyScriptToTheAnswer(string word, int seed)
    {
        const int Scripts = 12, MostBlocks = 9, TrayWidth = 1160;
        var random = new GameRandom(seed);
        for (var script = 0; script < Scripts; script++)
        {
            var stage = Begin(stage =>
            {
                stage.AddCoding(s_kinds[..3]);
                // The longest word doesn't fit in without a frame.
                stage.answer = word.Length > MostBlocks ? [ScriptStep.Repeat(4, Letter.A, Letter.A, Letter.B)] : [.. word.Select(static letter => (ScriptStep)(letter == 'A' ? Letter.A : Letter.B))];
            });
            for (var blocks = random.Range(0, MostBlocks); blocks > 0; blocks--)
                Lay(stage, "ABR"[random.Range(0, 3)], random.Range(0, TrayWidth));
            FollowHelp(stage);
            Step(15);
            Assert.Equal(word, string.Concat(stage.Done));
            stage.Node.Parent!.Destroy();
            Step(0.1f);
        }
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
        Assert.Equal("B.B", Read(script));
        Assert.False(stage.playButton.Interactable);
    }

    [Theory]
    [InlineData("A.B")]
    [InlineData(".AB")]
    [InlineData("B..")]
    public void HelpFillsTheGapsBetweenSlotsAndChangesWhatIsWrong(string slots)
    {
        var stage = Begin(static stage =>
        {
            stage.AddSlots(3, s_kinds);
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
                stage.AddSlots(3, s_kinds);
            else
                stage.AddCoding(s_kinds);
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
            stage.AddSlots(3, s_kinds);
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
            stage.AddCoding(s_kinds);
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
            stage.AddSlots(3, s_kinds);
            stage.Give(Letter.A);
        });
        LayInSlots(stage, "BB");
        Assert.Equal("AB.", Read(stage.codingController.RootBlock));
    }

    [Fact]
    public void ABlockGoesToTheNearestScriptThatIsOpenAndStaysInALockedOne()
    {
        Drisso_PlavoMultiStreamCodingController scripts = null!;
        var stage = Begin(stage => scripts = stage.AddTwoScripts(s_kinds));
        var (left, right) = (scripts.scriptAreas[0], scripts.scriptAreas[1]);
        Bring(Letter.A, left);
        Bring(Letter.B, right);
        scripts.SetLockStream(0, true);
        Carry(left.Blocks[0].Node.Position, right.Node.Position);
        Bring(Letter.B, left);
        Assert.Equal(("A", "B"), (Read(left), Read(right)));
        scripts.SetLockStream(0, false);
        Carry(left.Blocks[0].Node.Position, right.Node.Position);
        Assert.Equal(("", "BA"), (Read(left), Read(right)));

        void Bring(Letter letter, PlavoCodingScriptArea script) => Carry(stage.codingController.BlockPanel.SampleOf(letter).Node.Position, script.Node.Position);
    }

    [Fact]
    public void AnEndlessFrameRunsUntilTheStageEndsTheRun()
    {
        var stage = Begin(static stage =>
        {
            stage.AddCoding([.. s_kinds[..2], BlockKind.Forever()]);
            stage.answer = [ScriptStep.Forever(Letter.A, Letter.B)];
            stage.most = 5;
        });
        FollowHelp(stage);
        Step(9);
        Assert.Equal("ABABA", string.Concat(stage.Done));
        Assert.True(stage.Interact!.CanInteract);
    }

    /// <summary>A star needs A, an apple B. A frame has its condition first: 0 is for stars, 1 for apples.</summary>
    [Theory]
    [InlineData("0A 1B", null, null)]
    [InlineData("1B 0A", null, null)]
    [InlineData("0A 0B 1B", null, null)]
    [InlineData("0A", 1, null)]
    [InlineData("0A 1A 1B", 1, "A")]
    [InlineData("1B 0B", 0, "B")]
    public void ForEachThingTheFirstFrameThatFitsActs(string frames, int? failsAt, string? tool)
    {
        var stage = Begin<FruitStage>(static stage =>
        {
            stage.AddLoopCoding(s_kinds[1], s_tools);
            stage.things = [.. "0110".Select(kind => new Node($"{(Fruit)(kind - '0')}", stage.Node))];
        });
        Step(1);
        foreach (var frame in frames.Split(' '))
        {
            Lay(stage, 'I', 900);
            ((Drisso_PlavoIfCommandBlock)stage.codingController.RootBlock.Blocks[^1]).SetNumber(frame[0] - '0');
            // However far beside its frame it is let go.
            Lay(stage, frame[1], 950);
        }
        // No frame has room for it.
        Lay(stage, 'A', 900);
        Assert.Equal(frames.Count(static sign => sign == ' ') + 1, stage.codingController.RootBlock.Blocks.Count);
        Press(stage.playButton.Node);
        Assert.True(Game.StepUntil(() => stage.IsCompleted || stage.Failure is not null, 60));
        Assert.Equal(failsAt is null ? null : (failsAt, tool), stage.Failure);
    }

    [Fact]
    public void AMachineStopsAtTheFirstWrongBlockAndTriesAgainWithTheRightOnes()
    {
        var stage = Begin<LoggingMachine>(static stage =>
        {
            stage.AddSlots(3, s_kinds);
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

    /// <summary>Frames stand in brackets, and a point for an empty slot.</summary>
    private static string Read(PlavoCommandBlockContainer line) =>
        string.Concat((line is PlavoCodingSlotContainer row ? row.slots.Select(static slot => slot.Block) : line.Blocks).Select(static block => block switch
        {
            null => ".",
            PlavoCommandBlockContainer frame => $"({Read(frame)})",
            _ => $"{block.Command}",
        }));

    private LetterStage Begin(Action<LetterStage> build) => Begin<LetterStage>(build);

    private T Begin<T>(Action<T> build) where T : PlavoCodingStage, new()
    {
        var share = new Node("lecture").Add<ShareData>();
        var stage = new Node("stage", share.Node, active: false).Add<T>();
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
    private void Lay(PlavoCodingStage stage, char letter, float x)
    {
        Enum command = letter switch { 'A' => Letter.A, 'B' => Letter.B, 'R' => Loop.Repeat, _ => Letter.If };
        Carry(stage.codingController.BlockPanel.SampleOf(command).Node.Position, stage.codingController.RootBlock.Node.Position + new Vector3(x - 585, 0, 0));
    }

    /// <summary>Fills three slots from the left; a point leaves one empty.</summary>
    private void LayInSlots(PlavoCodingStage stage, string letters)
    {
        for (var i = 0; i < letters.Length; i++)
            if (letters[i] != '.')
                Lay(stage, letters[i], 585 + ((i - 1) * 140));
    }

    /// <summary>Does what help shows, until the script runs.</summary>
    private void FollowHelp(PlavoCodingStage stage)
    {
        for (var moves = 0; moves < 30 && stage.Interact!.CanInteract; moves++)
            switch (stage.NextMoves().First())
            {
                case Move.Tap(var thing):
                    Press(thing);
                    break;
                case Move.Drag(var thing, var to):
                    Carry(thing.Position, to());
                    break;
            }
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
        /// <summary>So many commands end the run.</summary>
        public int most = int.MaxValue;

        public List<Letter> Done { get; } = [];

        protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
        {
            await EnterCommandBlock(block, 1, run);
            Done.Add((Letter)block.Command);
            return Done.Count < most;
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

    /// <summary>Stars and apples.</summary>
    private sealed class FruitStage : ThingByThingStage
    {
        /// <summary>At which kind of thing, and with which tool.</summary>
        public (int?, string?)? Failure { get; private set; }

        protected override bool Fits(Enum condition, Node thing) => thing.Name == $"{condition}";

        protected override float Meet(Node thing) => 0.5f;

        protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
        {
            await EnterCommandBlock(block, 0.5f, run);
            return Thing!.Name == (block.Command is Letter.A ? "Star" : "Apple");
        }

        protected override Task Succeed()
        {
            CompleteStage();
            return Task.CompletedTask;
        }

        protected override Task Fail()
        {
            Failure = (Thing!.Name == "Star" ? 0 : 1, Tool is null ? null : $"{Tool.Command}");
            return Task.CompletedTask;
        }

        protected override Task StartOver() => Task.CompletedTask;
    }
}
