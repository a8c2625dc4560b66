using Tovana.Common.Script.BaseFramework.Lecture.Guide;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Utils;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;
using Tovana.Modules.Common.Wendo.Lecture.Coding;
using Tovana.Modules.Common.Wendo.Lecture.Coding.CommandBlock;

namespace Tovana.Kits.Tests;

/// <summary>Scripts of blocks, built by a finger.</summary>
public sealed class BlockCodingTests : CodingTests
{
    /// <summary>Let go there, a tool lies on the block that never ends.</summary>
    private const float OnLoop = -45;

    /// <summary>Tools that lie in frames only, and a frame that is only given.</summary>
    private static readonly BlockKind[] s_tools =
    [
        .. Kinds[..2].Select(static kind => kind with { IsForFrames = true }),
        Kinds[3] with { Room = 1 },
        BlockKind.Forever() with { IsInPalette = false },
    ];

    /// <summary>A letter and where its block is let go, seen from the script's left edge. Frames stand in brackets.</summary>
    [Theory]
    [InlineData("A60 B180", "AB")]
    [InlineData("A60 B900", "AB")]
    [InlineData("A60 B40", "BA")]
    [InlineData("A60 A180 B120", "ABA")]
    [InlineData("R60 A80", "(A)")]
    [InlineData("R60 A80 B230", "(AB)")]
    [InlineData("R60 A80 B60", "(BA)")]
    [InlineData("R60 A80 B80", "(AB)")]
    [InlineData("R60 A5", "A()")]
    [InlineData("R60 A400", "()A")]
    [InlineData("A60 B180 R96", "(A)B")]
    [InlineData("R60 R80", "()()")]
    [InlineData("I60 A150 B150", "(AB)")]
    [InlineData("R60 A80 I300", "(A)()")]
    public void BlocksLieWhereTheyAreLetGo(string drops, string script)
    {
        var stage = Begin(static stage => stage.AddCoding(Kinds));
        LayAll(stage, drops);
        Assert.Equal(script, Read(stage.codingController.RootBlock));
        // They lie side by side, and none in another one.
        var blocks = stage.codingController.RootBlock.Blocks;
        Assert.All(blocks.Zip(blocks.Skip(1)), static pair => Assert.InRange(pair.Second.Rect.Left - pair.First.Rect.Right, 0, 10));
    }

    /// <summary>A letter whose block is touched, and where the line is touched then.</summary>
    [Theory]
    [InlineData("A60 B900", "AB")]
    [InlineData("R900 A80", "(A)")]
    [InlineData("R60 A80 B80", "(AB)")]
    public void WhoeverTouchesABlockAndThenTheLineSeesItGoThere(string touches, string script)
    {
        var stage = Begin(static stage => stage.AddCoding(Kinds));
        var line = stage.codingController.RootBlock;
        foreach (var touch in touches.Split(' '))
        {
            Press(stage.codingController.BlockPanel.SampleOf(CommandOf(touch[0])).Node);
            Tap(Middle + line.Node.Position.AsVector2() + new Vector2(float.Parse(touch[1..], System.Globalization.CultureInfo.InvariantCulture) - 585, 0));
            Step(0.6f);
        }
        Assert.Equal(script, Read(line));
        // Once it has gone there, the line means nothing more.
        Tap(Middle + line.Node.Position.AsVector2() + new Vector2(500, 0));
        Assert.Equal(script, Read(line));
    }

    /// <summary>Its middle is at 585.</summary>
    [Theory]
    [InlineData("A515 R551", "(A)")]
    [InlineData("A515 R617", "(A)")]
    [InlineData("A515 R700", "A")]
    [InlineData("R585 A585 A655", "(A)")]
    [InlineData("R585 A730", "()")]
    [InlineData("A515 A655 R585", "AA")]
    [InlineData("A515 A900", "A")]
    [InlineData("A515 B515", "BA")]
    public void WhatDoesNotFitIntoAProgramForTwoWhereItIsLetGoGoesAway(string drops, string script)
    {
        var stage = Begin(static stage => stage.AddProgram(2, Kinds));
        LayAll(stage, drops);
        Assert.Equal(script, Read(stage.codingController.RootBlock));
    }

    /// <summary>Whoever does the same would only get the block that lies in it.</summary>
    [Fact]
    public void TheHandTakesAFrameBesideWhatLiesInIt()
    {
        var stage = Begin(static stage => stage.AddCoding(Kinds));
        LayAll(stage, "R60 A80");
        var frame = stage.codingController.RootBlock.Blocks[0];
        var hand = HandGuideUtils.Show(LectureHandGuide.Create(stage.Node), new Move.Drag(frame.Node, static () => default))!;
        hand.SequenceToUniTask(default).Forget();
        Step(0.1f);
        Carry(hand.Node.Position, new(0, 300, 0));
        Assert.Equal("", Read(stage.codingController.RootBlock));
    }

    [Fact]
    public void InAFullFrameANewToolTakesThePlaceOfTheOldOne()
    {
        var stage = Begin(static stage =>
        {
            stage.AddCoding(s_tools);
            ((PlavoCodingController)stage.codingController).scriptArea.exchanges = true;
        });
        LayAll(stage, "I60 I300 A100 B100");
        var script = stage.codingController.RootBlock;
        Assert.Equal("(B)()", Read(script));
        Lay(stage, 'A', 300);
        PlavoCommandBlock[] tools = [.. script.AllBlocks.Where(static block => block.Command is Letter.A or Letter.B)];
        Carry(tools[0].Node.Position, tools[1].Node.Position);
        Assert.Equal("()(B)", Read(script));
    }

    [Fact]
    public void WhatDoesNotFitInOrFallsBesideGoesAwayAndThePaletteIsNeverEmpty()
    {
        var stage = Begin(static stage => stage.AddCoding(Kinds));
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
        Assert.All(Kinds, kind => Assert.True(stage.codingController.BlockPanel.SampleOf(kind.Command).IsAlive));
    }

    [Fact]
    public void AScriptRunsFromLeftToRightWithItsRepeatsAndOnlyWhenNothingInItIsEmpty()
    {
        var stage = Begin(static stage => stage.AddCoding(Kinds));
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
                stage.AddCoding(Kinds[..3]);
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

    /// <summary>There is room for one block, or for a frame around it.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("A515")]
    [InlineData("A515 A655")]
    [InlineData("R585")]
    [InlineData("R585 A585")]
    public void HelpLeadsToTheAnswerWhereOnlyAFrameFitsIn(string drops)
    {
        var stage = Begin(static stage =>
        {
            stage.AddProgram(2, Kinds[..3]);
            stage.answer = [ScriptStep.Repeat(4, Letter.A)];
        });
        if (drops.Length > 0)
            LayAll(stage, drops);
        FollowHelp(stage);
        Step(9);
        Assert.Equal("AAAA", string.Concat(stage.Done));
    }

    [Fact]
    public void ABlockGoesToTheNearestScriptThatIsOpenAndStaysInALockedOne()
    {
        Drisso_PlavoMultiStreamCodingController scripts = null!;
        var stage = Begin(stage => scripts = stage.AddTwoScripts(Kinds));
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
            stage.AddCoding([.. Kinds[..2], BlockKind.Forever()]);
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
            stage.AddLoopCoding(Kinds[1], s_tools);
            stage.isLoopScript = true;
            stage.things = [.. "0110".Select(kind => new Node($"{(Fruit)(kind - '0')}", stage.Node))];
        });
        Step(1);
        foreach (var frame in frames.Split(' '))
        {
            Lay(stage, 'I', 900);
            ((Drisso_PlavoIfCommandBlock)stage.codingController.RootBlock.Blocks[^1]).SetNumber(frame[0] - '0');
            // However far beside its frame it is let go, even on the block that never ends.
            Lay(stage, frame[1], frame[0] == '0' ? 950 : OnLoop);
        }
        // No frame has room for it.
        Lay(stage, 'A', 900);
        Assert.Equal(frames.Count(static sign => sign == ' ') + 1, stage.codingController.RootBlock.Blocks.Count);
        Press(stage.playButton.Node);
        Assert.True(Game.StepUntil(() => stage.IsCompleted || stage.Failure is not null, 60));
        Assert.Equal(failsAt is null ? null : (failsAt, tool), stage.Failure);
    }

    /// <summary>Frames for stars and for apples, with all that lies in them, and tools beside them.</summary>
    [Theory]
    [InlineData("0A B", 1, Coding_SoundKey.NotInFrame)]
    [InlineData("A 0A 1B", 0, Coding_SoundKey.NotInFrame)]
    [InlineData("0AB 1B", null, "")]
    [InlineData("0A 1BB", 1, Coding_SoundKey.DoneAlready)]
    public void AToolBesideTheFramesDoesNothingAndOneTooManyFindsNothingToDo(string script, int? failsAt, string fault)
    {
        var stage = Begin<FruitStage>(static stage =>
        {
            stage.AddLoopCoding(Kinds[1], Kinds);
            stage.things = [.. "01".Select(kind => new Node($"{(Fruit)(kind - '0')}", stage.Node))];
        });
        stage.Give([.. script.Split(' ').Select(ScriptStep (part) => char.IsDigit(part[0]) ? stage.Step(Letter.If, (Fruit)(part[0] - '0'), [.. part[1..].Select(static letter => (ScriptStep)CommandOf(letter))]) : CommandOf(part[0]))]);
        Press(stage.playButton.Node);
        Assert.True(Game.StepUntil(() => stage.IsCompleted || stage.Failure is not null, 60));
        Assert.Equal((failsAt, fault), (stage.Failure?.Item1, stage.Fault));
    }

    private void LayAll(PlavoCodingStage stage, string drops)
    {
        foreach (var drop in drops.Split(' '))
            Lay(stage, drop[0], float.Parse(drop[1..], System.Globalization.CultureInfo.InvariantCulture));
    }

    /// <summary>Stars and apples.</summary>
    private sealed class FruitStage : ThingByThingStage
    {
        /// <summary>At which kind of thing, and with which tool.</summary>
        public (int?, string?)? Failure { get; private set; }

        public string Fault => FrameFault;

        protected override bool GoesOnAfter(Enum tool) => tool is Letter.B;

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
