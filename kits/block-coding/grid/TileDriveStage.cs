namespace Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

/// <summary>The tiles are a road, and a vehicle that is seen from above drives round its bends.</summary>
public abstract class TileDriveStage : CalmWalkStage
{
    /// <summary>Lays a road where the answer leads. Everything else comes after it.</summary>
    public void AddRoad(Paving paving, params IReadOnlyList<ScriptStep> answer) => AddTiles(sides => Things.RoadPiece(sides, paving), answer);

    protected override Task GoTo(int tile, CancellationToken run) =>
        pawn.Go(RoadLine.Into([.. tiles.Select(static tile => tile.Node.Position)], tile), StepSeconds, Ease.Linear, run);
}
