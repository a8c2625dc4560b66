using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Lets it rain in a scene.</summary>
public static class RainyWeather
{
    private const int Clouds = 7;

    private static readonly Color s_grey = Color.Rgb(0x8C9BB0);

    /// <summary>Dark clouds hide the sun, and it rains over the whole picture. The rain can be stopped.</summary>
    public static ParticleSystem AddRain(this Node stage)
    {
        var cloud = Pictures.Get("cloud").Tint(s_grey);
        foreach (var (i, at) in Arrange.Row(Clouds, 340).Index())
            stage.Picture(cloud, new(at.X, i % 2 == 0 ? 430 : 380), 420, order: 1);
        var rain = stage.Effect(Particles.Rain, "rain", new(0, Backdrop.Height / 2));
        rain.PlaysAtOnce = true;
        if (rain.Node.IsActive)
            rain.Play();
        return rain;
    }
}
