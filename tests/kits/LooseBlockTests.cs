using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.LooseBlocks;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Blocks that are carried away.</summary>
public sealed class LooseBlockTests : PlayedStage
{
    public LooseBlockTests() => SceneBasics.Add();

    [Fact]
    public void WhenTheBoxIsFullTheOthersStayWhereTheyAre()
    {
        var stage = BeginToTake();
        for (var i = 0; i < 200 && !stage.IsAsking; i++)
        {
            if (stage.Interact!.CanInteract)
                Do(stage.Node.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).First());
            Step(0.25f);
        }
        Assert.Equal((3, 9), (stage.box.Place.Pieces.Count, stage.blocks.Number));
        Assert.True(stage.Interact!.CanInteract);
        var block = stage.blocks.Ones[0];
        var place = block.Position;
        Do(new Move.Drag(block, stage.friend.Node));
        Assert.Equal((place, 0), (block.Position, stage.StageResult!.wrongCount.Value));
    }

    private AskingTakeAway BeginToTake() =>
        Begin<AskingTakeAway>(static stage => stage.Lay(new(12, 3, Backdrops.Room, Cast.Bimo, "", "", "", "", ""), Colors.Wood, Colors.Red));

    private void Do(Move move)
    {
        if (move is Move.Tap tap)
            Tap(OnScreen(tap.Thing.Position));
        else if (move is Move.Drag(var thing, var to))
            Game.Input.Drag(OnScreen(thing.Position), OnScreen(to())).Forget();
        Step(1);
    }

    private static Vector2 OnScreen(Vector3 place) => Middle + new Vector2(place.X, place.Y);

    /// <summary>Asks something for ever when the box has gone.</summary>
    private sealed class AskingTakeAway : TakeAwayStage
    {
        public bool IsAsking { get; private set; }

        protected override string GoneKey => "";

        protected override (float Broken, float Full) LookSeconds => (3, 0);

        protected override Task AskForRest()
        {
            OpenTurn();
            IsAsking = true;
            return Pause(float.MaxValue);
        }
    }
}
