using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Hides the sun, lets it rain in a scene, and shows a rainbow after that.</summary>
public static class RainyWeather
{
    private const float Height = 372, Up = 355;
    private const int CloudsOrder = 3;

    private static readonly Picture s_clouds = Picture.Draw("dark clouds", Backdrop.Width, Height, static p =>
    {
        foreach (var (drop, color) in new[] { (0f, Color.Rgb(0x8C9BB5)), (46, Color.Rgb(0xA3B0C8)), (104, Color.Rgb(0xBAC5D8)) })
            for (var i = 0; i < 16; i++)
                p.Fill(Shape.Ellipse(Rect.Around(new((i * 164) - 1230 + drop, 70 + drop - (i * 53 % 47)), new(270, 300 - (i * 31 % 70)))), color);
    });

    private static readonly Picture s_rainbow = Picture.Draw("rainbow in the sky", 1500, 760, static p =>
    {
        foreach (var (i, color) in new[] { Colors.Red, Colors.Orange, Colors.Yellow, Colors.Green, Colors.Blue, Colors.Purple }.Index())
            p.Stroke(Shape.Circle(new(0, -380), 720 - (i * 34)), color.WithAlpha(0.75f), 35);
    });

    /// <summary>Clouds from one side to the other: no sun shines in bad weather.</summary>
    public static SpriteRenderer AddDarkClouds(this Node stage, int order = CloudsOrder) => stage.Picture(s_clouds, new(0, Up), Height, order);

    /// <summary>Dark clouds, and rain over the whole picture and everybody in it.</summary>
    /// <param name="clouds">Their order: something high may stand before them.</param>
    public static ParticleSystem AddRain(this Node stage, int clouds = CloudsOrder)
    {
        stage.AddDarkClouds(clouds);
        var rain = stage.Effect(Particles.Rain, "rain", new(0, Backdrop.Height / 2));
        rain.PlaysAtOnce = true;
        if (rain.Node.IsActive)
            rain.Play();
        return rain;
    }

    /// <summary>A rainbow over all the sky, whose feet are behind what stands on the ground.</summary>
    public static Node AddRainbow(this Node stage) => stage.Picture(s_rainbow, new(0, 110)).Node;
}
