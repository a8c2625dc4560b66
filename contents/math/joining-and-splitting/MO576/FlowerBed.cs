namespace Tovana.Contents.Math.MO576;

/// <summary>A wooden box full of earth, with room for eight plants.</summary>
internal static class FlowerBed
{
    public const float PlantHeight = 135;

    private const int Columns = 4;

    /// <summary>Where the first, the second, the third plant has its root, seen from the middle of the earth.</summary>
    public static Vector2 Root(int plant) => new Vector2((plant % Columns) - 1.5f, 0) * 90 + (plant < Columns ? new(-8, -16) : new Vector2(12, 20));

    /// <param name="isRaised">Whether it stands on legs.</param>
    public static Node Add(Node parent, Vector2 at, int earthOrder, int frontOrder, bool isRaised)
    {
        var bed = new Node("bed", parent) { LocalPosition = new(at, 0) };
        if (isRaised)
            bed.Picture(s_legs, new(0, -230), order: earthOrder - 1);
        bed.Picture(s_earth, default, order: earthOrder);
        bed.Picture(s_front, new(0, -105), order: frontOrder);
        return bed;
    }

    private static readonly Picture s_legs = Picture.Draw("legs of a bed", 410, 190, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -84), new(400, 20))), Colors.Shadow);
        foreach (var x in new[] { -172, 172 })
            p.Solid(Craft.Box(x, 4, 34, 180, 8), Colors.Wood.Darker(0.12f), 8);
    });

    private static readonly Picture s_earth = Picture.Draw("earth of a bed", 410, 110, static p =>
    {
        p.Fill(Craft.Box(0, 0, 400, 100, 16), Colors.Wood.Darker(0.25f));
        p.Fill(Craft.Box(0, 0, 376, 80, 12), Color.Rgb(0x7B4F35));
    });

    private static readonly Picture s_front = Picture.Draw("front of a bed", 410, 140, static p =>
    {
        p.Solid(Craft.Box(0, 0, 404, 134, 16), Colors.Wood, 12);
        foreach (var y in new[] { -20, 24 })
            p.Fill(Craft.Box(0, y, 380, 5), Colors.Wood.Darker(0.16f));
    });
}
