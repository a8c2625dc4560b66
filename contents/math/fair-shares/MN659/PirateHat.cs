namespace Tovana.Contents.Math.MN659;

/// <summary>Whoever wears it is a pirate.</summary>
public static class PirateHat
{
    public static Picture Picture { get; } = Engine.Picture.Draw("pirate hat", 300, 170, static p =>
    {
        var felt = Color.Rgb(0x3F3A55);
        var brim = Shape.Draw(static o => o.Move(-140, -58).Curve(-120, 40, -40, 72, 0, 76).Curve(40, 72, 120, 40, 140, -58).Curve(70, -20, -70, -20, -140, -58).Close());
        p.Solid(brim, felt, 8);
        p.Stroke(brim, Color.Rgb(0xFFCB3D), 7);
        p.Fill(Shape.Star(5, 30, 14).Move(0, 22), Color.Rgb(0xFFF3D2));
    });

    /// <summary>A guest with such a hat.</summary>
    public static SkeletonData On(string guest) => Cast.Of(Guests.LookOf(guest) with { Name = $"pirate {guest}", Hat = Picture });
}
