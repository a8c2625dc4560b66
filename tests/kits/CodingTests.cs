using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CodingSlot;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Letters as blocks, and a finger that builds with them.</summary>
public abstract class CodingTests : RunningApp
{
    protected static readonly BlockKind[] Kinds =
    [
        new(Letter.A, Pictures.Star, Colors.Red),
        new(Letter.B, Pictures.Star, Colors.Blue),
        BlockKind.Repeat(),
        BlockKind.If(Letter.If, Colors.Purple, (Fruit.Star, Pictures.Star), (Fruit.Apple, Pictures.Get("apple"))),
    ];

    protected CodingTests() => SceneBasics.Add();

    protected enum Letter
    {
        A,
        B,
        If,
    }

    protected enum Fruit
    {
        Star,
        Apple,
    }

    /// <summary>Frames stand in brackets, and a point for an empty slot.</summary>
    protected static string Read(PlavoCommandBlockContainer line) =>
        string.Concat((line is PlavoCodingSlotContainer row ? row.slots.Select(static slot => slot.Block) : line.Blocks).Select(static block => block switch
        {
            null => ".",
            PlavoCommandBlockContainer frame => $"({Read(frame)})",
            _ => $"{block.Command}",
        }));

    protected LetterStage Begin(Action<LetterStage> build) => Begin<LetterStage>(build);

    protected T Begin<T>(Action<T> build) where T : PlavoCodingStage, new()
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
    protected void Lay(PlavoCodingStage stage, char letter, float x) =>
        Carry(stage.codingController.BlockPanel.SampleOf(CommandOf(letter)).Node.Position, stage.codingController.RootBlock.Node.Position + new Vector3(x - 585, 0, 0));

    protected static Enum CommandOf(char letter) => letter switch { 'A' => Letter.A, 'B' => Letter.B, 'R' => Loop.Repeat, _ => Letter.If };

    /// <summary>Fills three slots from the left; a point leaves one empty.</summary>
    protected void LayInSlots(PlavoCodingStage stage, string letters)
    {
        for (var i = 0; i < letters.Length; i++)
            if (letters[i] != '.')
                Lay(stage, letters[i], 585 + ((i - 1) * 140));
    }

    /// <summary>Does what help shows, until the script runs.</summary>
    protected void FollowHelp(PlavoCodingStage stage)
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

    protected void Carry(Vector3 from, Vector3 to)
    {
        Game.Input.Drag(Middle + from.AsVector2(), Middle + to.AsVector2()).Forget();
        Step(1.2f);
    }

    protected void Press(Node thing) => Tap(Middle + thing.Position.AsVector2());

    /// <summary>Its commands only write down that they were carried out.</summary>
    protected sealed class LetterStage : PlavoCodingStage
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
}
