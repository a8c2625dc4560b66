using Tovana.Common.Script.BaseFramework.Cameras;

namespace Tovana.Modules.Houses;

/// <summary>A village seen from above, with its houses in rows of ten: one to the right is one more, one down is ten more.</summary>
public sealed class HouseMap : Component
{
    public const float Apart = 394, RowsApart = 372;

    private const int Row = 10;
    private const float Width = 5800, Height = 2600, RoadWidth = 74, TreeHeight = 210;

    private static readonly Color s_street = Color.Rgb(0xB4B6C8);

    private readonly List<MapHouse> _houses = [];

    public IReadOnlyList<MapHouse> Houses => _houses;

    /// <summary>The house with a number, from 1 on.</summary>
    public MapHouse this[int number] => _houses[number - 1];

    /// <summary>Where the middle of the village is.</summary>
    public Vector2 Middle { get; private set; }

    /// <summary>Where a camera sees the whole village.</summary>
    public CameraStop Above => new(Middle, 1200);

    /// <summary>Where a camera sees a house and its neighbours, which may stand higher than the middle of the screen.</summary>
    public CameraStop Near(int number, float raise = 0) => new(Place(number) - new Vector2(0, raise), Screen.Height / 2);

    /// <summary>Takes the main camera to a stop at once.</summary>
    public void Look(CameraStop stop)
    {
        var camera = Game.Screen.MainCamera!;
        (camera.Node.Position, camera.Size) = (new(stop.Place.X, stop.Place.Y, camera.Node.Position.Z), stop.Size);
    }

    /// <param name="rows">How many rows of ten houses there are.</param>
    /// <param name="ground">The colour of the land.</param>
    /// <param name="tree">What grows around the village.</param>
    /// <param name="plant">What stands in each garden.</param>
    public static HouseMap Add(Node parent, int rows, Color ground, string tree, string plant)
    {
        var map = new Node("village", parent).Add<HouseMap>();
        map.Middle = new(0, (1 - rows) * RowsApart / 2);
        var land = Land(rows, ground);
        map.Node.Picture(land, map.Middle, land.Size.Y, order: -20);
        for (var number = 1; number <= rows * Row; number++)
            map._houses.Add(MapHouse.Add(map.Node, number, Place(number), Pictures.Get(plant)));
        map.AddWood((rows * RowsApart / 2) + (RoadWidth / 2), Pictures.Get(tree));
        return map;
    }

    private static Vector2 Place(int number) => new((((number - 1) % Row) - 4.5f) * Apart, -((number - 1) / Row) * RowsApart);

    /// <summary>Trees in loose rows all around the village; the nearer ones stand before the others.</summary>
    private void AddWood(float edge, Picture tree)
    {
        var side = (Row * Apart / 2) + (RoadWidth / 2);
        // So that one line grows right beside the outer street.
        var nearest = edge + (TreeHeight * 0.6f);
        var apart = nearest / MathF.Round(nearest / 170);
        for (var line = -7; line <= 7; line++)
            for (var i = -9; i <= 9; i++)
            {
                var at = new Vector2((i * 290) + (line % 2 * 145), -line * apart);
                if (MathF.Abs(at.X) > side + (TreeHeight / 2) || MathF.Abs(at.Y) > edge + (TreeHeight * 0.55f))
                    Node.Picture(tree, Middle + at, TreeHeight, order: line - 10);
            }
    }

    /// <summary>Streets with a dashed line, and a lawn for each house.</summary>
    private static Picture Land(int rows, Color ground) => Picture.Draw($"village of {rows} rows on {ground}", Width, Height, p =>
    {
        var (width, height) = (Row * Apart, rows * RowsApart);
        p.Fill(Shape.Box(Rect.Around(default, new(Width, Height))), ground);
        p.Fill(Shape.Box(Rect.Around(default, new(width + RoadWidth, height + RoadWidth)), 60), s_street);
        for (var row = 0; row <= rows; row++)
            for (var dash = 0; dash < Row * 4; dash++)
                p.Fill(Shape.Box(Rect.Around(new(((dash + 0.5f) * Apart / 4) - (width / 2), (height / 2) - (row * RowsApart)), new(44, 7)), 3), Color.White);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < Row; column++)
            {
                var middle = new Vector2((column + 0.5f - (Row / 2f)) * Apart, (height / 2) - ((row + 0.5f) * RowsApart));
                p.Fill(Shape.Box(Rect.Around(middle, new(Apart - RoadWidth, RowsApart - RoadWidth)), 44), Colors.Cream);
                p.Fill(Shape.Box(Rect.Around(middle, new(Apart - RoadWidth - 16, RowsApart - RoadWidth - 16)), 38), ground.Lighter(0.25f));
                p.Fill(Shape.Box(Rect.Around(middle - new Vector2(0, 110), new(64, 80))), Colors.Cream);
            }
    });
}
