/*
 * Draws a village for a NumberMap: a picture of the land, a house picture for a place, an empty
 * plot, and offsets from a place's middle. NumberMap.Add asks for the land first, then builds the
 * places, and calls Surround last, because trees, cars and cloud are hung on the finished map and
 * the wood is measured by its Numbers and Middle. Streets run halfway between the places, so the
 * geometry here has to agree with NumberMap's Apart and RowsApart.
 */
namespace Tovana.Modules.Maps;

/// <summary>Streets between gardens, with a house in each, and a wood around them.</summary>
/// <param name="Ground">The colour of the land.</param>
/// <param name="Tree">What grows around the village.</param>
/// <param name="Plant">What stands in each garden.</param>
public sealed record Streets(Color Ground, string Tree, string Plant) : MapLook
{
    private const float Width = NumberMap.Width, Height = NumberMap.Height, Apart = NumberMap.Apart, RowsApart = NumberMap.RowsApart, RoadWidth = 74, TreeHeight = 210;

    private static readonly Color s_street = Color.Rgb(0xB4B6C8);
    /// <summary>
    /// Fetched at the first Surround rather than when the type is initialised, then shared by all
    /// villages.
    /// </summary>
    private static readonly Lazy<IReadOnlyList<SkeletonData>> s_cars = new(static () => [Vehicles.Get("bus"), Vehicles.Get("electric car"), Vehicles.Get("police car")]);
    private static readonly Color[] s_roofs = [Colors.Red, Colors.Blue, Colors.Purple, Colors.Orange, Color.Rgb(0x2FA39A)];

    internal override Vector2 Plate => new(0, -14);

    /// <summary>
    /// Half a plot to the right and half a plot down, (197, -186), is the middle of a crossing, so
    /// neighbouring stops are joined by a street.
    /// </summary>
    internal override Vector2 Stop => new(Apart / 2, -RowsApart / 2);

    internal override Vector2 Prize => new(104, -92);

    internal override Picture Missing => s_plot;

    internal override Picture Standing(int place)
    {
        // Steps of two through five roofs reach each colour once in five places: places 0 to 4
        // take indices 2, 4, 1, 3, 0.
        var roof = s_roofs[(place + 1) * 2 % s_roofs.Length];
        return Picture.Draw($"house with a roof in {roof} and {Plant}", 328, 240, p =>
        {
            p.Fill(Shape.Box(Rect.Around(new(58, 82), new(28, 56)), 5), roof.Darker(0.3f));
            p.Fill(Shape.Box(Rect.Around(new(0, -36), new(172, 150)), 10), Colors.Cream);
            p.Fill(Shape.Box(Rect.Around(new(0, -106), new(180, 14)), 6), roof.Darker(0.3f));
            p.Fill(Shape.Rounded(14, new(-108, 30), new(-62, 112), new(62, 112), new(108, 30)), roof);
            p.Fill(Shape.Box(Rect.Around(new(0, 34), new(200, 10)), 5), roof.Darker(0.2f));
            p.Fill(Shape.Box(Rect.Around(new(0, -82), new(40, 48)), 8), roof.Darker(0.1f));
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Box(Rect.Around(new(side * 54, -82), new(32, 30)), 6), Color.Rgb(0x9ED8F5));
            // Reaches from x -164, the picture's left edge, to -80, and so stands a little before
            // the wall, which begins at -86.
            p.Draw(Pictures.Get(Plant), Rect.Around(new(-122, -78), new(84)));
        });
    }

    /// <summary>Streets with a dashed line, and a lawn for each house.</summary>
    internal override Picture Land(MapNumbers numbers) => Picture.Draw($"streets of {numbers.Rows} rows on {Ground}", Width, Height, p =>
    {
        var (columns, rows) = (numbers.Columns, numbers.Rows);
        var (width, height) = (columns * Apart, rows * RowsApart);
        p.Fill(Shape.Box(Rect.Around(default, new(Width, Height))), Ground);
        // The whole village is paved first and the plots laid on top; what stays bare is the
        // streets. The added RoadWidth gives the outer ones their full width too.
        p.Fill(Shape.Box(Rect.Around(default, new(width + RoadWidth, height + RoadWidth)), 60), s_street);
        for (var row = 0; row <= rows; row++)
            for (var dash = 0; dash < columns * 4; dash++)
                p.Fill(Shape.Box(Rect.Around(new(((dash + 0.5f) * Apart / 4) - (width / 2), (height / 2) - (row * RowsApart)), new(44, 7)), 3), Color.White);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                // The same middle as NumberMap gives the place, but measured from the middle of
                // the picture; if the two differ, houses leave their lawns.
                var middle = new Vector2((column + 0.5f - (columns / 2f)) * Apart, (height / 2) - ((row + 0.5f) * RowsApart));
                p.Fill(Shape.Box(Rect.Around(middle, new(Apart - RoadWidth, RowsApart - RoadWidth)), 44), Colors.Cream);
                p.Fill(Shape.Box(Rect.Around(middle, new(Apart - RoadWidth - 16, RowsApart - RoadWidth - 16)), 38), Ground.Lighter(0.25f));
                // Runs from 70 to 150 below the middle, just past the plot's edge at 149, so that
                // the path meets the street.
                p.Fill(Shape.Box(Rect.Around(middle - new Vector2(0, 110), new(64, 80))), Colors.Cream);
            }
    });

    internal override void Surround(NumberMap map)
    {
        GrowWood(map);
        Traffic.AddToStreets(map, s_cars.Value, Map_SoundKey.mn622_car);
        DriftingCloud.AddTo(map);
    }

    /// <summary>Trees in loose rows; the nearer ones stand before the others.</summary>
    private void GrowWood(NumberMap map)
    {
        var (side, edge) = ((map.Numbers.Columns * Apart / 2) + (RoadWidth / 2), (map.Numbers.Rows * RowsApart / 2) + (RoadWidth / 2));
        // So that one line grows right beside the outer street.
        var nearest = edge + (TreeHeight * 0.6f);
        var apart = nearest / MathF.Round(nearest / 170);
        var tree = Pictures.Get(Tree);
        for (var line = -7; line <= 7; line++)
            for (var i = -9; i <= 9; i++)
            {
                var at = new Vector2((i * 290) + (line % 2 * 145), -line * apart);
                // Keeps trees off the village. The 0.55 must stay below the 0.6 of nearest, or the
                // line beside the street is left out as well. Orders from -17 to -3 lie above the
                // land at -20 and below the cars at 15.
                if (MathF.Abs(at.X) > side + (TreeHeight / 2) || MathF.Abs(at.Y) > edge + (TreeHeight * 0.55f))
                    map.Node.Picture(tree, map.Middle + at, TreeHeight, order: line - 10);
            }
    }

    /// <summary>Bare earth between four posts.</summary>
    private static readonly Picture s_plot = Picture.Draw("empty plot", 220, 200, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(204, 170)), 26), Color.Rgb(0xC79A6B));
        // Leaves a darker rim 12 wide.
        p.Fill(Shape.Box(Rect.Around(default, new(180, 146)), 18), Color.Rgb(0xDDB588));
        foreach (var (x, y) in new[] { (-94, 76), (94, 76), (-94, -76), (94, -76) })
            p.Fill(Shape.Box(Rect.Around(new(x, y), new(18, 44)), 6), Colors.Orange);
    });
}
