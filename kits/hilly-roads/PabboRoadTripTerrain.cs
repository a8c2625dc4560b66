using System.Xml.Linq;

namespace Tovana.Modules.RoadTrip.Terrain;

/// <summary>A road over hills. It begins and ends on level ground, and goes softly through all points between.</summary>
public sealed class PabboRoadTripTerrain : Component
{
    /// <summary>How high the road is where it is level.</summary>
    public const float Horizon = (RoadHeight - Screen.Height) / 2;

    private const float RoadHeight = 270, Section = Screen.Height * 16 / 9;
    private const int SegmentCount = 30, FewestPoints = 4;

    private PabboRoadTripTerrainMesh _mesh = null!;
    private Vector2[] _line = [];

    /// <summary>The points in their order: two before the hills, and two behind them.</summary>
    public List<PabboRoadTripTerrainPoint> Points { get; private set; } = [];

    /// <param name="parent">The stage.</param>
    /// <param name="xml">A road that was kept. Without one, or with one that is no road, it is level.</param>
    public static PabboRoadTripTerrain Add(Node parent, XDocument? xml = null)
    {
        var node = new Node("road", parent);
        return node.Add<PabboRoadTripTerrain>(road =>
        {
            road._mesh = node.Add<PabboRoadTripTerrainMesh>(static mesh => mesh.SortingLayer = SortingLayers.Object);
            road.Load(xml);
        });
    }

    public void Load(XDocument? xml)
    {
        try
        {
            Points = [.. xml?.Root?.Elements("point").Select(static point => new PabboRoadTripTerrainPoint(Read(point, "position"), Read(point, "stick"))) ?? []];
        }
        catch (FormatException error)
        {
            Game.Current.Log.Warning($"This is no road: {error.Message}");
            Points = [];
        }
        // Three points are a road whose end is missing.
        if (Points.Count == FewestPoints - 1)
            Points.Add(new(new(Points[^1].position.X + Section, Horizon)));
        if (Points.Count < FewestPoints)
            Points = [.. new[] { -0.5f, 0.5f, 1.5f, 2.5f }.Select(static at => new PabboRoadTripTerrainPoint(new(at * Section, Horizon)))];
        TerrainUpdate();

        static Vector2 Read(XElement point, string name) => point.GetChildVector(name).AsVector2();
    }

    public XDocument Write()
    {
        var road = new XElement("Points");
        foreach (var own in Points)
        {
            var point = new XElement("point");
            point.WriteNodeValue("position", own.position);
            point.WriteNodeValue("stick", own.stick);
            road.Add(point);
        }
        return new(road);
    }

    /// <summary>Leads the road through one more point. Behind the last hill its end moves on. Null before the hills, where it stays level.</summary>
    public PabboRoadTripTerrainPoint? Create(Vector2 position)
    {
        if (position.X <= Points[1].position.X)
            return null;
        var point = new PabboRoadTripTerrainPoint(position);
        var (next, end) = (Points.FindIndex(2, own => own.position.X > position.X), Points.Count - 2);
        if (next < 0 || next >= end)
        {
            next = end;
            (Points[^2], Points[^1]) = (new(new(position.X + (Section / 2), Horizon)), new(new(position.X + (Section * 1.5f), Horizon)));
        }
        Points.Insert(next, point);
        TerrainUpdate();
        return point;
    }

    /// <summary>Whether it is a point of a hill: those at the ends stay.</summary>
    public bool IsHill(PabboRoadTripTerrainPoint point) => Points.IndexOf(point) is var index && index > 1 && index < Points.Count - 2;

    public void Remove(PabboRoadTripTerrainPoint point)
    {
        if (IsHill(point))
            Points.Remove(point);
        TerrainUpdate();
    }

    /// <summary>Lays the road anew, when points have moved.</summary>
    public void TerrainUpdate()
    {
        _line = [Points[0].position, .. Points.Zip(Points.Skip(1)).SelectMany(static pair => Enumerable.Range(1, SegmentCount).Select(step => pair.First.Toward(pair.Second, (float)step / SegmentCount)))];
        _mesh.Show(_line);
    }

    /// <summary>How high the road is there.</summary>
    public float GetHeight(float x) => PieceAt(x) is var (from, to) ? float.Lerp(from.Y, to.Y, Math.Clamp((x - from.X) / (to.X - from.X), 0, 1)) : Horizon;

    /// <summary>How steep it is there, in degrees; above 0 where it rises.</summary>
    public float GetAngle(float x) => PieceAt(x) is var (from, to) ? float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X)) : 0;

    private (Vector2 From, Vector2 To)? PieceAt(float x) => Array.FindIndex(_line, place => place.X > x) is > 0 and var next ? (_line[next - 1], _line[next]) : null;
}
