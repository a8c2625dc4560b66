namespace Tovana.Contents.Exp.E1661;

/// <summary>The loose end of a hose. The hose hangs between it and whoever holds the other end.</summary>
public sealed class E1661TubeItem : LoosePiece
{
    private const int Points = 28;
    private const float Sag = 150, Width = 30, Drift = 70;

    private readonly Vector3[] _way = new Vector3[Points];
    private LineRenderer _hose = null!, _water = null!;
    private Node _hand = null!;
    private float _filled;

    public static E1661TubeItem Add(Node parent, Node hand, Vector2 at, int order)
    {
        var (hose, water) = (Line(Color.Rgb(0xE8EDF8), Width), Line(Color.Rgb(0x45AEEF), Width * 0.6f));
        var end = parent.Picture(StationThings.HoseEnd, at, 120, order + 2).Node;
        end.Area(new(190, 150));
        end.Add<PabboFirefly>().fLength = Drift;
        return end.Add<E1661TubeItem>(own => (own._hose, own._water, own._hand) = (hose, water, hand));

        LineRenderer Line(Color color, float width) => new Node("hose", parent).Add<LineRenderer>(line =>
            (line.Color, line.StartWidth, line.EndWidth, line.SortingLayer, line.SortingOrder) = (color, width, width, SortingLayers.Object, width < Width ? order + 1 : order));
    }

    /// <summary>Water comes out of the tank, and runs to the other end.</summary>
    public Task RunWater(float seconds, CancellationToken token) => Tween.Between(0, 1, seconds, share => _filled = share).On(Node).Finished(token);

    protected override void OnCreate()
    {
        base.OnCreate();
        this.DriftsOn(lean: -30);
        Settled += () => Node.Get<PabboFirefly>()!.OFF();
    }

    protected override void OnLateUpdate()
    {
        var (from, to) = (Node.ExGetSeenMiddle(), _hand.Position);
        for (var i = 0; i < Points; i++)
        {
            var share = i / (Points - 1f);
            _way[i] = Vector3.Lerp(from, to, share) - new Vector3(0, Sag * 4 * share * (1 - share), 0);
        }
        _hose.SetPoints(_way);
        _water.SetPoints(_way.AsSpan(0, (int)(Points * _filled)));
    }
}
