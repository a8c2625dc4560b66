namespace Tovana.Contents.Exp.E1061;

/// <summary>The nearest wave, as wide as the screen. Who swims behind it is seen down to the water.</summary>
internal static class Swell
{
    private const float Height = 260, Crest = 100, Length = 300;

    public static Picture Of(Color water) => Picture.Draw($"swell {water}", Backdrop.Width, Height, p =>
    {
        var wave = Shape.Draw(static o =>
        {
            const float Left = -Backdrop.Width / 2;
            o.Move(Left, -Height / 2).Line(Left, Crest);
            for (var x = Left; x < -Left; x += Length)
                o.Curve(x + (Length / 4), Crest + 24, x + (Length / 2), Crest).Curve(x + (Length * 0.75f), Crest - 24, x + Length, Crest);
            o.Line(-Left, -Height / 2).Close();
        });
        p.Fill(wave, water.Lighter(0.45f));
        p.Fill(wave.Move(0, -9), water);
    });
}
