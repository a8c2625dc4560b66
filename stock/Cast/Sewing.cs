namespace Tovana.Stock;

/// <summary>How clothes are made that take colours and prints: white cloth, and dark seams that stay.</summary>
internal static class Sewing
{
    public const float Seam = 3.5f;

    public static readonly Color Yarn = Color.Rgb(0x5F5570), Fold = Color.Rgb(0xE4E2EC);

    /// <summary>White cloth with a shade along its edge.</summary>
    public static void Cover(Painter p, Shape shape) => Cover(p, shape, Fold);

    public static void Cover(Painter p, Shape shape, Color edge)
    {
        p.Fill(shape, Color.White);
        p.Stroke(shape, edge, 6);
    }

    /// <summary>The cloth is square, as a painting is, so that the middle of both is the same.</summary>
    public static Garment Sew(string name, Look look, float room, float middle, float sleeveLength, float sleeveRoom, Action<Painter, GarmentCut> draw)
    {
        var cut = new GarmentCut(look.Build.BellyWidth, look.Build.ShoulderWidth, look.Build.Neck + 16, look.Build.HipHeight);
        var size = (cut.Width + room) * 2;
        return new(BodyParts.Part($"{name} of {look.Name}", size, size, new(0.5f, 0.5f - (middle / size)), p => draw(p, cut)), sleeveLength, sleeveRoom, look.Build.Shoulder);
    }
}
