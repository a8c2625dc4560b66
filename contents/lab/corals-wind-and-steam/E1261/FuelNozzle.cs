namespace Tovana.Contents.Exp.E1261;

/// <summary>The nozzle of the pump, on a hose that hangs between them.</summary>
public sealed class FuelNozzle : Component
{
    private const float HoseWidth = 20, Slack = 150, MoveSeconds = 1.2f;
    private const int Points = 17;

    private LineRenderer _hose = null!;
    private Vector3 _home;

    /// <summary>Where the hose comes out of the pump, and where it ends in the grip.</summary>
    private Vector2 _from, _grip;

    /// <param name="from">Where the hose comes out of the pump.</param>
    public static FuelNozzle Add(Node parent, Vector2 at, Vector2 from, int order)
    {
        var nozzle = parent.Picture(PetrolStation.Nozzle, at, order: order).Node;
        // The hose hangs down below it.
        nozzle.Area(new(200, 330), new(0, -80));
        return nozzle.Add<FuelNozzle>(own =>
        {
            (own._home, own._from, own._grip) = (nozzle.LocalPosition, from, new(-64, -50));
            own._hose = new Node("hose", parent).Add<LineRenderer>(line =>
                (line.Count, line.StartWidth, line.EndWidth, line.Color, line.SortingLayer, line.SortingOrder) = (Points, HoseWidth, HoseWidth, Color.Rgb(0x3B3A5A), SortingLayers.Object, order - 1));
        });
    }

    /// <summary>Whether it can be touched for itself, and not only as a part of the pump.</summary>
    public bool IsApart { set => Node.Get<Collider>()!.Enabled = value; }

    /// <summary>Goes to the bus.</summary>
    public Task MoveToBus(Vector3 neck, CancellationToken token) => Go(neck - new Vector3(70, 4, 0), token);

    public Task RemoveFromBus(CancellationToken token) => Go(_home, token);

    protected override void OnLateUpdate()
    {
        var (start, end) = (_from, Node.Position.AsVector2() + _grip);
        var sag = new Vector2((start.X + end.X) / 2, MathF.Min(start.Y, end.Y) - Slack);
        for (var i = 0; i < Points; i++)
        {
            var share = i / (Points - 1f);
            _hose.SetPoint(i, new(Vector2.Lerp(Vector2.Lerp(start, sag, share), Vector2.Lerp(sag, end, share), share), 0));
        }
    }

    private Task Go(Vector3 to, CancellationToken token) => Node.MoveLocalTo(to, MoveSeconds).Ease(Ease.InOutSine).Finished(token);
}
