namespace Tovana.Contents.Logic.LC404;

/// <summary>Spots of mud on something, which go away in the washing machine.</summary>
internal static class Mud
{
    public const string Name = "mud";

    public static void AddMud(this Node thing, float height, int order) => thing.Picture(s_spots, new(0, -height * 0.02f), height * 0.42f, order);

    private static readonly Picture s_spots = Picture.Draw(Name, 100, 100, static p =>
    {
        var mud = Color.Rgb(0x7A4A25);
        p.Fill(Shape.Circle(new(-18, 20), 18).Add(Shape.Circle(new(-2, 26), 13)).Add(Shape.Circle(new(-30, 8), 10)), mud);
        p.Fill(Shape.Circle(new(20, -14), 20).Add(Shape.Circle(new(4, -24), 12)).Add(Shape.Circle(new(32, 0), 9)), mud);
        foreach (var (x, y, size) in new[] { (24, 26, 6), (-24, -18, 8), (-8, -40, 5), (38, -34, 5) })
            p.Fill(Shape.Circle(new(x, y), size), mud);
    });
}
