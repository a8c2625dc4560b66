namespace Tovana.Modules.Circuits;

/// <summary>A way for power. One sees it as a light that runs along it, with sparks that go on as long as something works with it; without power it is dark at once.</summary>
public sealed class Wire : Component
{
    private const float Speed = 620, SparkSpeed = 260, SparksApart = 140, SparkSize = 30;
    private const float CableWidth = 30, CopperWidth = 14, LightWidth = 15, HaloWidth = 46;

    private readonly List<Node> _sparks = [];
    private Track _way = null!;
    private Func<bool> _lets = null!;
    private Wire? _before;
    private LineRenderer _light = null!, _halo = null!;
    private float _reach;

    /// <summary>Whether power gets in here, from the battery on through all that lies before it.</summary>
    public bool CarriesPower => _lets() && _before is null or { CarriesPower: true };

    /// <summary>Whether the light has come to its end.</summary>
    public bool IsLit => _reach >= _way.Length;

    /// <summary>How far from the battery it begins.</summary>
    private float Start => _before is null ? 0 : _before.Start + _before._way.Length;

    internal static void AddCable(Node parent, Track way, int order)
    {
        foreach (var (width, color) in new[] { (CableWidth, WireTile.Rubber), (CopperWidth, WireTile.Copper) })
            AddLine(parent, width, color, order).SetPoints([.. way.Between(0, way.Length)]);
    }

    internal static Wire Add(Node parent, Track way, Func<bool> lets, Wire? before, int order, Color light)
    {
        var wire = new Node("wire", parent).Add<Wire>();
        (wire._way, wire._lets, wire._before) = (way, lets, before);
        wire._halo = AddLine(wire.Node, HaloWidth, light.WithAlpha(0.3f), order);
        wire._light = AddLine(wire.Node, LightWidth, light, order);
        for (var i = 0; i <= way.Length / SparksApart; i++)
            wire._sparks.Add(wire.Node.Picture(s_spark, default, SparkSize, order + 1).Node);
        wire.Show();
        return wire;
    }

    /// <summary>Lets the light run on, if power gets in.</summary>
    /// <param name="flows">Whether the power flows, so that something works.</param>
    internal void Flow(float seconds, bool flows)
    {
        var reach = !CarriesPower ? 0 : _before is null or { IsLit: true } ? MathF.Min(_way.Length, _reach + (Speed * seconds)) : _reach;
        if (reach != _reach)
        {
            _reach = reach;
            Show();
        }
        if (_reach > 0)
            MoveSparks(flows);
    }

    private void Show()
    {
        var isLit = _reach > 0;
        _light.Enabled = _halo.Enabled = isLit;
        foreach (var spark in _sparks)
            spark.IsSwitchedOn = false;
        if (!isLit)
            return;
        Vector3[] points = [.. _way.Between(0, _reach)];
        _light.SetPoints(points);
        _halo.SetPoints(points);
    }

    /// <summary>They go on from wire to wire, always equally far apart.</summary>
    private void MoveSparks(bool flows)
    {
        var first = ((float)(Game.Clock.Time * SparkSpeed % SparksApart) - (Start % SparksApart) + SparksApart) % SparksApart;
        foreach (var (i, spark) in _sparks.Index())
        {
            var at = first + (i * SparksApart);
            spark.IsSwitchedOn = flows && at < _reach;
            spark.LocalPosition = _way.At(at).Place;
        }
    }

    private static LineRenderer AddLine(Node parent, float width, Color color, int order) => new Node("line", parent).Add<LineRenderer>(line =>
    {
        (line.StartWidth, line.EndWidth, line.Color, line.FollowsNode) = (width, width, color, true);
        (line.SortingLayer, line.SortingOrder) = (SortingLayers.Object, order);
    });

    private static readonly Picture s_spark = Picture.Draw("spark in a wire", 60, 60, static p =>
    {
        p.Fill(Shape.Circle(29), Paint.Radial(default, 29, Color.White, Color.Rgb(0xFFF3A0, 0)));
        p.Fill(Shape.Circle(12), Color.White);
    });
}
