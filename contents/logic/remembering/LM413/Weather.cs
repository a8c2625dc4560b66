namespace Tovana.Contents.Logic.LM413;

/// <summary>Something falls or flies through the picture.</summary>
public sealed class Weather : Component, IDelayAction
{
    private const float Seconds = 2.6f;

    public ParticleSystem drops = null!;

    /// <summary>Whether it goes on until the stage is over.</summary>
    public bool goesOn;

    /// <summary>Rain out of dark clouds, until somebody is found.</summary>
    public static Weather AddRain(Node parent, Vector2 at, int order)
    {
        parent.AddDarkClouds();
        var rain = Add(parent, Particles.Rain, at, order);
        rain.goesOn = true;
        return rain;
    }

    public static Weather Add(Node parent, ParticleSettings drops, Vector2 at, int order)
    {
        var node = new Node("weather", parent);
        var effect = node.Effect(drops, at: at, order: order);
        effect.PlaysAtOnce = false;
        return node.Add<Weather>(own => own.drops = effect);
    }

    public async Task Run(Task words, CancellationToken token)
    {
        drops.Play();
        await Task.WhenAll(words, Wait.Seconds(Seconds, token));
        if (!goesOn)
            drops.Stop();
    }
}
