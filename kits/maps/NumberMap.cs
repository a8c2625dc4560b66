namespace Tovana.Modules.Maps;

/// <summary>A country seen from above, with numbered places in rows.</summary>
public sealed class NumberMap : Component
{
    public const float Apart = 394, RowsApart = 372;

    /// <summary>How large the land is, with all that lies around the places.</summary>
    internal const float Width = 5800, Height = 3400;

    private MapPlace[] _places = [];

    public MapNumbers Numbers { get; private set; } = null!;

    public IReadOnlyList<MapPlace> Places => _places;

    /// <summary>The place with a number.</summary>
    public MapPlace this[int number] => _places[Numbers.PlaceOf(number)];

    /// <summary>Where the middle of the map is.</summary>
    public Vector2 Middle { get; private set; }

    /// <summary>Where whoever travels stops, from the middle of a place.</summary>
    public Vector3 Stop { get; private set; }

    /// <summary>Where what is brought or found lies, from the middle of a place.</summary>
    public Vector3 Prize { get; private set; }

    /// <summary>Where a camera sees the whole map.</summary>
    public CameraStop Above => new(Middle, 1200);

    /// <summary>Where a camera sees a place and its neighbours, which may stand higher than the middle of the screen.</summary>
    public CameraStop Near(int number, float raise = 0) => new(At(Numbers.PlaceOf(number)) - new Vector2(0, raise), Screen.Height / 2);

    /// <summary>Takes the main camera to a stop at once.</summary>
    public void Look(CameraStop stop)
    {
        var camera = Game.Screen.MainCamera!;
        (camera.Node.Position, camera.Size) = (new(stop.Place.X, stop.Place.Y, camera.Node.Position.Z), stop.Size);
    }

    public static NumberMap Add(Node parent, MapNumbers numbers, MapLook look)
    {
        var map = new Node("map", parent).Add<NumberMap>();
        (map.Numbers, map.Stop, map.Prize) = (numbers, new(look.Stop, 0), new(look.Prize, 0));
        map.Middle = new(0, (1 - numbers.Rows) * RowsApart / 2);
        var land = look.Land(numbers);
        map.Node.Picture(land, map.Middle, order: -20);
        map._places = [.. Enumerable.Range(0, numbers.Count).Select(place => MapPlace.Add(map.Node, numbers.At(place), map.At(place), look, place))];
        look.Surround(map);
        return map;
    }

    private Vector2 At(int place) => new(((place % Numbers.Columns) - ((Numbers.Columns - 1) / 2f)) * Apart, -(place / Numbers.Columns) * RowsApart);
}
