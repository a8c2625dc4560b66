using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.Columns;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;
using Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript;
using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;
using Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;
using Tovana.Stock;
using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;
using Command = Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript.PlavoEventScript_Stage.ECommandType;

namespace Tovana.Kits.Tests;

/// <summary>
/// What help makes of scripts. A letter is a block; "3(AB)" repeats, "0(A)" and "1(B)" are frames with a condition. "+A" is a block that is still to come,
/// "-A" one that goes, "=" a choice that changes, and "play" means that the script does what it shall.
/// </summary>
public sealed class ScriptHelpTests : PlayedStage
{
    private static readonly Dictionary<char, Enum> s_letters = new()
    {
        ['A'] = Letter.A,
        ['B'] = Letter.B,
    };

    private static readonly BlockKind[] s_kinds = [new(Letter.A, Pictures.Star, Colors.Red), new(Letter.B, Pictures.Star, Colors.Blue), BlockKind.Repeat(), BlockKind.Forever()];

    public ScriptHelpTests() => SceneBasics.Add();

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

    [Theory]
    [InlineData("A3(B)", "", "+A")]
    [InlineData("A3(B)", "A", "+R")]
    [InlineData("A3(B)", "A3(B)", "play")]
    [InlineData("A3(B)", "ABBB", "play")]
    [InlineData("A3(B)", "A2(B)B", "play")]
    [InlineData("A3(B)", "A2(B)", "=")]
    [InlineData("A3(B)", "A2()", "=")]
    [InlineData("A3(B)", "A3()", "+B")]
    // What lies beside an empty frame goes into it.
    [InlineData("A3(B)", "A3()B", "-B")]
    [InlineData("3(B)", "B3()", "-B")]
    [InlineData("4(B)", "B2()", "-B")]
    [InlineData("3(BB)", "2()", "=")]
    [InlineData("3(BB)", "2(BBB)", "play")]
    // The frame comes around what lies there.
    [InlineData("A3(B)", "AB", "+R")]
    [InlineData("A3(B)", "BA3(B)", "-B")]
    [InlineData("A3(B)", "A3(A)", "-A")]
    [InlineData("BBBB", "4(B)", "play")]
    [InlineData("BBBB", "2(B)2(B)", "play")]
    [InlineData("ABABA", "2(AB)A", "play")]
    [InlineData("ABABA", "A2(BA)", "play")]
    // The tray has room for nine.
    [InlineData("A3(B)", "AABBBBBBB", "-A")]
    [InlineData("4(AAB)", "AABAABAAB", "-A")]
    [InlineData("F(AB)", "F(AB)", "play")]
    [InlineData("F(AB)", "AF(BA)", "play")]
    [InlineData("F(AB)", "A", "+F")]
    public void RightIsWhatSaysTheSame(string sample, string script, string help)
    {
        var stage = Begin<LetterStage>(stage =>
        {
            stage.AddCoding(s_kinds);
            stage.answer = Read(sample);
        });
        Assert.Equal(help, Help(stage, Read(script)));
    }

    /// <summary>Though the frame could also repeat twice, and the rest lie beside it.</summary>
    [Fact]
    public void AFrameThatWasGivenIsntChangedForWhatLiesBesideIt()
    {
        var stage = Begin<LetterStage>(static stage =>
        {
            stage.AddCoding(s_kinds);
            stage.answer = Read("3(B)");
            stage.Give(ScriptStep.Repeat(3));
        });
        Lay(stage, (PlavoCommandBlockContainer)stage.codingController.RootBlock.Blocks[0], Letter.B);
        Assert.Equal("-B", Help(stage, Read("B")));
    }

    [Theory]
    [InlineData("0(A)1(B)", "play")]
    [InlineData("1(B)0(A)", "play")]
    [InlineData("0(A)", "+I")]
    [InlineData("1()0(A)", "+B")]
    [InlineData("0(B)1(A)", "=")]
    [InlineData("0(A)1(A)", "-A")]
    public void FramesWithConditionsStandInAnyOrder(string script, string help)
    {
        var stage = Begin<FruitStage>(static stage =>
        {
            stage.AddLoopCoding(s_kinds[1], [.. s_kinds[..2], BlockKind.If(Letter.If, Colors.Purple, (Fruit.Star, Pictures.Star), (Fruit.Apple, Pictures.Star))]);
            stage.answer = ReadFrames("0(A)1(B)");
        });
        Assert.Equal(help, Help(stage, ReadFrames(script)));
    }

    /// <summary>Two columns with room for two, of which the left one has a piece already.</summary>
    [Theory]
    [InlineData("", "+Drop")]
    [InlineData("DRDD", "play")]
    [InlineData("RDDLD", "play")]
    [InlineData("DRDDL", "play")]
    [InlineData("DRDDD", "-Drop")]
    [InlineData("DR", "+Drop")]
    [InlineData("R", "+Drop")]
    [InlineData("RD", "+Drop")]
    [InlineData("RDD", "+Drop")]
    [InlineData("LDRDD", "-Left")]
    [InlineData("DDRDD", "-Drop")]
    [InlineData("DRDDL", "-Left", true)]
    public void ColumnsAreFilledInAnyOrder(string script, string help, bool countsAll = false)
    {
        var stage = Begin<Rain>(stage =>
        {
            stage.columns = new Node("columns", stage.Node).Add<PieceColumns>(static columns => (columns.heights, columns.rows, columns.cell) = ([1, 0], 2, new(100)));
            stage.mover = new Node("cloud", stage.Node);
            stage.AddCoding([.. TileWalkStage.Arrows(Left, Right), new(Tube.Drop, Pictures.Star, Colors.Blue)]);
            stage.answer = [Tube.Drop, Right, Tube.Drop, Tube.Drop];
            stage.countsAll = countsAll;
        });
        Assert.Equal(help, Help(stage, [.. script.Select(static letter => (ScriptStep)(letter switch { 'L' => Left, 'R' => Right, _ => (Enum)Tube.Drop }))]));
    }

    /// <summary>One step and one drop, three times. Only whoever has all of that in the frame hears of its number.</summary>
    [Theory]
    [InlineData(2, false, Coding_SoundKey.NumberTooSmall)]
    [InlineData(4, false, Coding_SoundKey.NumberTooBig)]
    [InlineData(4, true, null)]
    public void AFrameMayOnlyHaveTheWrongNumber(int rounds, bool dropsFirst, string? why)
    {
        var stage = Begin<Rain>(static stage =>
        {
            stage.columns = new Node("columns", stage.Node).Add<PieceColumns>(static columns => (columns.heights, columns.rows, columns.cell) = ([1, 0, 0, 0], 1, new(100)));
            stage.mover = new Node("cloud", stage.Node);
            stage.AddCoding([.. TileWalkStage.Arrows(Right), new(Tube.Drop, Pictures.Star, Colors.Blue), BlockKind.Repeat()]);
            stage.answer = [ScriptStep.Repeat(3, Right, Tube.Drop)];
        });
        Lay(stage, stage.codingController.RootBlock, dropsFirst ? ScriptStep.Repeat(rounds, Tube.Drop, Right) : ScriptStep.Repeat(rounds, Right, Tube.Drop));
        Assert.Equal(why, stage.Number);
    }

    /// <summary>Two lamps, of which the second stands one row higher.</summary>
    [Theory]
    [InlineData("", "+Action")]
    [InlineData("A", "+Up")]
    [InlineData("AU", "play")]
    [InlineData("AUDU", "play")]
    [InlineData("AUU", "-Up")]
    [InlineData("UA", "-Up")]
    [InlineData("AUD", "-Down")]
    public void ADetourIsAWay(string script, string help)
    {
        var stage = Begin<LampStage>(static stage =>
        {
            stage.tileMap = PlavoTileMap.Add(stage.Node, new(0, 200), new(100), ["WWWWW", "WWWWW", "WWWWW"], static _ => Pictures.Star);
            stage.mainObject = new Node("robot", stage.Node).Add<Roller>();
            stage.eventObjects = [.. new[] { (2, 0), (4, 1) }.Select(tile => new Node("lamp", stage.Node).Add<Lamp>(lamp => lamp.tileIndex = tile))];
            stage.AddLoopCoding(
                new(Command.Right, Pictures.Star, Colors.Green),
                new BlockKind(Command.Action, Pictures.Star, Colors.Red), new BlockKind(Command.Up, Pictures.Star, Colors.Blue), new BlockKind(Command.Down, Pictures.Star, Colors.Blue));
            stage.answer = [Command.Action, Command.Up];
        });
        Assert.Equal(help, Help(stage, [.. script.Select(static letter => (ScriptStep)(letter switch { 'A' => Command.Action, 'U' => Command.Up, _ => Command.Down }))]));
    }

    [Theory]
    [InlineData("", "+A")]
    [InlineData("B", "+B")]
    [InlineData("BA", "play")]
    [InlineData("BBBBB", "play")]
    [InlineData("2()", "+A")]
    public void WhereNoProgramIsWrongNothingGoesAway(string script, string help)
    {
        var stage = Begin<FreeStage, PlavoCodingPrograming_ShareData>(static stage =>
        {
            stage.AddCoding(s_kinds);
            stage.answer = [Letter.A, Letter.B];
        });
        Assert.Equal(help, Help(stage, Read(script)));
    }

    private static ScriptStep[] Read(string script)
    {
        var steps = new List<ScriptStep>();
        for (var i = 0; i < script.Length; i++)
        {
            if (i + 1 == script.Length || script[i + 1] != '(')
            {
                steps.Add(s_letters[script[i]]);
                continue;
            }
            var end = script.IndexOf(')', i);
            var inside = Read(script[(i + 2)..end]);
            steps.Add(script[i] == 'F' ? ScriptStep.Forever(inside) : ScriptStep.Repeat(script[i] - '0', inside));
            i = end;
        }
        return [.. steps];
    }

    private static ScriptStep[] ReadFrames(string script) =>
        [.. script.Split(')', StringSplitOptions.RemoveEmptyEntries).Select(static frame => ScriptStep.Of(Letter.If, frame[0] - '0', Read(frame[2..])))];

    /// <summary>Lets a script lie there, and tells what comes next.</summary>
    private string Help(PlavoCodingStage stage, IReadOnlyList<ScriptStep> script)
    {
        stage.codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Show, 0);
        stage.playButton.Interactable = true;
        stage.OpenTurn();
        Step(0.2f);
        foreach (var step in script)
            Lay(stage, stage.codingController.RootBlock, step);
        return stage.NextMoves().Single() switch
        {
            Move.Drag(var thing, _) when thing.Get<PlavoCommandBlock>() is { } block => $"{(block.ParentBlock is null ? '+' : '-')}{(block.Command is Loop or Letter.If ? $"{block.Command}"[0] : block.Command)}",
            Move.Tap(var thing) => thing == stage.playButton.Node ? "play" : "=",
            var other => $"{other}",
        };
    }

    private static void Lay(PlavoCodingStage stage, PlavoCommandBlockContainer into, ScriptStep step)
    {
        var block = stage.codingController.BlockPanel.kinds.First(kind => kind.Command.Equals(step.Command)).Make(into.Node);
        into.Add(block);
        if (block is ISelectableCommandBlock choice && step.Command is not Loop.Forever)
            choice.SetNumber(step.Choice);
        foreach (var inner in step.Inside)
            Lay(stage, (PlavoCommandBlockContainer)block, inner);
    }

    private sealed class LetterStage : PlavoCodingStage
    {
        protected override Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run) => Task.FromResult(true);
    }

    private sealed class FreeStage : PlavoCodingPrograming_Stage
    {
        protected override Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run) => Task.FromResult(true);
    }

    private sealed class FruitStage : ThingByThingStage
    {
        protected override bool Fits(Enum condition, Node thing) => true;

        protected override float Meet(Node thing) => 0;

        protected override Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run) => Task.FromResult(true);

        protected override Task Succeed() => Task.CompletedTask;

        protected override Task Fail() => Task.CompletedTask;

        protected override Task StartOver() => Task.CompletedTask;
    }

    private enum Tube
    {
        Drop,
    }

    private sealed class Rain : ColumnStage
    {
        public string? Number => WrongNumber;

        protected override Node MakePiece() => new("drop", Node);

        protected override Task Release(CancellationToken run) => Task.CompletedTask;

        protected override void Land(Node piece) { }

        protected override Task Succeed() => Task.CompletedTask;
    }

    private sealed class LampStage : PlavoEventScript_Stage
    {
        protected override void Act(PlavoEventScript_EventObject target) { }

        protected override Task Succeed() => Task.CompletedTask;

        protected override Task Fail() => Task.CompletedTask;

        protected override Task StartOver() => Task.CompletedTask;
    }

    private sealed class Roller : PlavoEventScript_MainObject
    {
        public override Tween Go(Vector2 way, float seconds) => Node.MoveBy(way, seconds);

        public override void Fail() { }

        public override void ResetObject() { }
    }

    private sealed class Lamp : PlavoEventScript_EventObject
    {
        protected override void OnInvoke() { }

        protected override void OnReset() { }
    }
}
