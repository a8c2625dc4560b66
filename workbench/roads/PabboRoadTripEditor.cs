using Tovana.SchoolDebug;

namespace Tovana.Modules.RoadTrip.Terrain;

/// <summary>
/// Draws a road with hills. The right button of the mouse puts a point where there is none, and pulls out its handle as long as it is held; on a
/// point it takes that away. Points and the handle of the chosen one are dragged, and the land is pulled along.
/// </summary>
public sealed class PabboRoadTripEditor : ToolStage
{
    /// <summary>Where the road is kept.</summary>
    public const string Map = "roads/Map.xml";

    private const float Behind = 5, Far = 100_000, FirstHills = 1900;

    /// <summary>Points never come nearer to one another: a road doesn't turn back.</summary>
    private const float Apart = 40;

    private readonly List<PabboRoadTripVertex> _vertices = [];
    private PabboRoadTripStick _stick = null!;
    private bool _isPulling;

    public PabboRoadTripTerrain Terrain { get; private set; } = null!;

    private Node View => Game.Screen.MainCamera!.Node;

    protected override Task Run()
    {
        Backdrops.Meadow.AddTo(Node).Follow();
        var land = new Node("land", Node) { LocalPosition = new(0, 0, Behind) };
        land.Area(new(Far, Far));
        land.Add<DragEventObject>().OnDragEvent += (pointer, _) => Scroll(pointer);
        Terrain = PabboRoadTripTerrain.Add(Node);
        _stick = PabboRoadTripStick.Add(Node);
        _stick.OnDragEvent += (_, _) => Terrain.TerrainUpdate();
        Button("add a point here", () => Add(new(View.Position.X, View.Position.Y)));
        Button("take the chosen point away", () => Remove(_stick.Point));
        Button("save", Save);
        Button("as it was saved", () => Load(isNew: false));
        Button("begin anew", () => Load(isNew: true));
        Load(isNew: false);
        View.ExSetPositionX(FirstHills);
        Text = "The right button adds a point.";
        return Task.CompletedTask;
    }

    protected override void OnUpdate()
    {
        var mouse = Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position).AsVector2();
        if (Game.Input.WentDown(PointerButton.Right))
        {
            if (_vertices.Find(vertex => vertex.Intersect(mouse)) is { } vertex)
                Remove(vertex.Point);
            else
                _isPulling = Add(mouse);
        }
        _isPulling &= Game.Input.IsDown(PointerButton.Right);
        if (!_isPulling || _stick.Point!.stick == mouse)
            return;
        _stick.SetPosition(mouse);
        Terrain.TerrainUpdate();
    }

    /// <summary>Behind the cover, whoever comes next finds the view as it was.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        if (Game.Screen.MainCamera is { } camera)
            camera.Node.Position = new(0, 0, camera.Node.Position.Z);
    }

    private bool Add(Vector2 place)
    {
        if (Terrain.Create(place) is not { } point)
        {
            Text = "Before its first hill the road stays level.";
            return false;
        }
        Show(point);
        _stick.Set(point);
        return true;
    }

    private void Remove(PabboRoadTripTerrainPoint? point)
    {
        if (point is null || _vertices.Find(vertex => vertex.Point == point) is not { } vertex)
            return;
        Terrain.Remove(point);
        _vertices.Remove(vertex);
        vertex.Node.Destroy();
        if (_stick.Point == point)
            _stick.Set(null);
    }

    private void Show(PabboRoadTripTerrainPoint point)
    {
        var vertex = PabboRoadTripVertex.Add(Node, point);
        vertex.OnBeginDragEvent += (_, _) => _stick.Set(point);
        vertex.OnDragEvent += (_, _) => Move(vertex);
        _vertices.Add(vertex);
    }

    /// <summary>Its handle goes along.</summary>
    private void Move(PabboRoadTripVertex vertex)
    {
        var (point, index) = (vertex.Point, Terrain.Points.IndexOf(vertex.Point));
        var (from, to) = (Terrain.Points[index - 1].position.X + Apart, Terrain.Points[index + 1].position.X - Apart);
        var place = vertex.Node.Position.AsVector2();
        place.X = Math.Clamp(place.X, from, MathF.Max(from, to));
        var way = place - point.position;
        point.position = place;
        vertex.Node.Position = new(place, 0);
        _stick.SetPosition(point.stick + way);
        Terrain.TerrainUpdate();
    }

    /// <summary>The land follows the pointer, but never below its ground, nor before its beginning.</summary>
    private void Scroll(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Right)
            return;
        var place = View.Position.AsVector2() - pointer.Delta;
        View.Position = new(MathF.Max(0, place.X), MathF.Max(0, place.Y), View.Position.Z);
    }

    private void Save()
    {
        PabboXml.Save(Map, Terrain.Write());
        Text = $"It lies in {Game.Files.PathOf(Map)}.";
    }

    private void Load(bool isNew)
    {
        _stick.Set(null);
        foreach (var vertex in _vertices)
            vertex.Node.Destroy();
        _vertices.Clear();
        Terrain.Load(isNew ? null : PabboXml.Load(Map));
        foreach (var point in Terrain.Points.Where(Terrain.IsHill))
            Show(point);
    }
}
