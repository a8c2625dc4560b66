namespace Tovana.Contents.Math.Measuring;

/// <summary>An eraser to measure with: it lies straight, and is exactly as long as it shall be.</summary>
public static class Rubber
{
    public static Picture Draw(float length, float height = 58) => Picture.Draw($"eraser {length} {height}", length, height, p =>
    {
        var block = Craft.Box(0, 0, length, height, height * 0.24f);
        p.Fill(block, Color.Rgb(0xF58FA8));
        p.Within(block, p =>
        {
            p.Fill(Craft.Box(length * 0.16f, 0, length * 0.68f, height), Colors.Blue);
            p.Fill(Craft.Box(length * 0.16f, 0, length * 0.68f, height * 0.3f), Color.White);
            p.Fill(Craft.Box(0, -height * 0.44f, length, height * 0.14f), Colors.Ink.WithAlpha(0.16f));
        });
    });
}
