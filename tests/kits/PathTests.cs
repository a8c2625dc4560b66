/*
 * Lays road pieces by dragging them and follows the rabbit along them, and checks the rules of Way
 * without a stage. A road is written as arrows, and a piece lies between two neighbouring arrows,
 * so four arrows need three pieces. Lay puts pieces down in the order of the cells.
 */
using Tovana.Modules.MakePath;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Roads that the child lays, and who goes along them.</summary>
public sealed class PathTests : PlayedStage
{
    private const Sides Level = Sides.Left | Sides.Right, Down = Sides.Left | Sides.Down, On = Sides.Up | Sides.Right;

    public PathTests() => SceneBasics.Add();

    [Fact]
    public void WhereTheRoadStopsOnlyWrongPiecesComeBackAndTheRightRoadLeadsOn()
    {
        var passed = new List<int>();
        var stage = Begin<MakePathPlayStage>(stage =>
        {
            stage.Road(new Way("→→↓→"), Paving.Soil);
            stage.Pawn(Animals.Get("rabbit"));
            stage.Goal(Pictures.Get("carrot"));
            stage.pawn.Entered += passed.Add;
        });
        Step(4);
        // The road needs Level, Down, On. With the last two exchanged, the first piece is right
        // and both others are wrong, so two cells are empty again afterwards.
        Lay(stage, Level, On, Down);
        Step(2);
        // The second piece leads elsewhere: the rabbit waits before it.
        Assert.Equal([0], passed);
        Assert.InRange(stage.pawn.Node.Position.X, -1, 1);
        Step(5);
        Assert.Equal((1, 0), (stage.StageResult!.wrongCount.Value, stage.StageResult.correctCount.Value));
        Assert.Equal([Level, null, null], Enumerable.Range(0, 3).Select(cell => stage.BlockAt(cell)?.tile.Direction));

        // Who only touches a piece hasn't taken it up, though another cell is the next one.
        var place = Middle + stage.BlockAt(0)!.Node.Position.AsVector2();
        Game.Input.Drag(place, place + new Vector2(30, 0)).Forget();
        Step(1);
        Assert.Equal(Level, stage.BlockAt(0)?.tile.Direction);

        Lay(stage, Down, On);
        Step(8);
        // The rabbit sets out from the start again, so cell 0 is entered a second time.
        Assert.Equal([0, 0, 1, 2], passed);
        Assert.Equal((1, 1, true), (stage.StageResult.wrongCount.Value, stage.StageResult.correctCount.Value, stage.IsCompleted));
    }

    /// <summary>
    /// In "→→↑←" the goal lies right above the first cell, so a piece from left to up would lead
    /// there at once. In "→→↓" the stray Level fits the first cell as well as the piece that
    /// belongs there.
    /// </summary>
    [Theory]
    [InlineData("→→↑←", Sides.None)]
    [InlineData("→→↓", Level)]
    public void AWayWithASecondSolutionIsNone(string arrows, Sides stray) => Assert.Throws<ArgumentException>(() => new Way(arrows, stray));

    [Fact]
    public void AOneWayPieceLetsNobodyInFromItsOtherEnd()
    {
        var (there, back) = (RoadTile.OneWay(Sides.Left, Sides.Right), RoadTile.OneWay(Sides.Right, Sides.Left));
        var way = Way.OneWay("→→→", back);
        Assert.Equal([there, there], way.Pieces);
        Assert.Equal([Sides.Right, Sides.Right, Sides.Right], way.Follow([there, there]));
        // The rabbit goes into the first piece and out towards the second, which doesn't let it
        // in: two steps instead of three.
        Assert.Equal([Sides.Right, Sides.Right], way.Follow([there, back]));
        // Without an arrow it would fit, too.
        Assert.Throws<ArgumentException>(static () => Way.OneWay("→→→", Level));
    }

    private void Lay(MakePathPlayStage stage, params Sides[] pieces)
    {
        foreach (var sides in pieces)
        {
            var piece = stage.Node.FindAll<RoadPiece>().First(piece => piece.IsLoose && piece.tile == sides);
            var cell = stage.Node.FindAll<MakePathTileObject>().First(static tile => tile.IsNext);
            Game.Input.Drag(Middle + piece.Node.Position.AsVector2(), Middle + cell.Node.Position.AsVector2()).Forget();
            // The piece must have landed before the next round, since IsNext is looked up anew.
            Step(1);
        }
    }
}
