namespace Tovana.Stock;

/// <summary>All solids: closed from two sides, while they open, and flat, from above and from aside.</summary>
internal static class SolidSheet
{
    private const float Cell = 300;

    private static readonly (Quaternion Turn, float Open)[] s_looks =
    [
        (Quaternion.Identity, 0),
        (Quaternion.CreateFromYawPitchRoll(0.4f, 1.2f, 0.5f), 0),
        (Quaternion.Identity, 0.25f),
        (Quaternion.Identity, 0.6f),
        (Quaternion.Identity, 1),
        (Quaternion.CreateFromYawPitchRoll(0.9f, 0.3f, 0), 1),
    ];

    public static IEnumerable<Solid> All =>
    [
        .. Enum.GetValues<Net>().SelectMany(static net => new[]
        {
            Solids.Cylinder(Colors.Blue, net), Solids.Prism(3, Colors.Orange, net), Solids.Prism(4, Colors.Green, net), Solids.Prism(5, Colors.Purple, net), Solids.Prism(6, Colors.Pink, net),
            Solids.Cone(Colors.Yellow, net), Solids.Pyramid(3, Colors.Red, net), Solids.Pyramid(4, Colors.Blue, net), Solids.Pyramid(5, Colors.Green, net), Solids.Pyramid(6, Colors.Brown, net),
        }),
        .. new[] { 4, 6, 8, 12, 20 }.Select(static (faces, i) => Solids.Regular(faces, Colors.Eight[i])),
        Solids.Ball(Colors.Red),
    ];

    public static Picture Draw(string[] words) => PictureSheet.Grid(
        [.. All.Where(solid => words.Length == 0 || words.Any(solid.Name.Contains)).SelectMany(static solid => s_looks.Take(solid.Faces.Count == 0 ? 1 : s_looks.Length).Select(look => (Solid: solid, look.Turn, look.Open)))],
        static (p, look, area) =>
        {
            var picture = look.Solid.ToPicture(look.Turn, look.Open);
            p.Draw(picture, Rect.Around(area.Center, picture.Size * MathF.Min(1, MathF.Min(area.Width / picture.Size.X, area.Height / picture.Size.Y))));
        },
        static look => $"{look.Solid.Name} {look.Open}",
        columns: 12,
        cell: Cell,
        ground: Color.Rgb(0xCDE7F5));
}
