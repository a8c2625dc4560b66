namespace Tovana.Contents.Coding.C0661;

/// <summary>The paver. While it drives, the pieces before it become a real road.</summary>
public sealed class C0661PawnController : MakePathBasePawnController
{
    private const int Order = 12;

    /// <summary>The land stays as it is.</summary>
    private static readonly Paving s_paved = Paving.Asphalt with { Land = Paving.Unpaved.Land };

    /// <summary>How far ahead of its middle the new road ends.</summary>
    public float leaderDistance = 62;

    /// <summary>The piece that lies in a cell, counted from the start.</summary>
    public Func<int, RoadPiece?> blockAt = null!;

    private readonly List<(RoadFill Road, float Start, float End)> _drawings = [];
    private bool _isPaving;

    public override async Task Go(Walk walk, CancellationToken token)
    {
        for (var i = 0; i < walk.Cells; i++)
        {
            var (from, to) = (walk.Exits[i].Opposite(), walk.Exits[i + 1]);
            _drawings.Add((RoadFill.Add(blockAt(i)!.Node, Things.RoadPiece(from | to, s_paved), from, to, RoadMap.Cell, Order), walk.Way.Points[i], walk.Way.Points[i + 1]));
        }
        _isPaving = true;
        await base.Go(walk, token);
        Pave();
        _isPaving = false;
    }

    public override async Task Vanish(CancellationToken token)
    {
        ResetRoadDrawingObjects();
        await base.Vanish(token);
    }

    /// <summary>The child's pieces are as they were.</summary>
    public void ResetRoadDrawingObjects()
    {
        foreach (var (road, _, _) in _drawings)
            road.Node.Destroy();
        _drawings.Clear();
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (_isPaving)
            Pave();
    }

    private void Pave()
    {
        foreach (var (road, start, end) in _drawings)
            road.Share = System.Math.Clamp((walker.Gone + leaderDistance - start) / (end - start), 0, 1);
    }
}
