namespace Tovana.Modules.Charts;

/// <summary>The way of a thing into its cell.</summary>
public static class Flight
{
    private const float FadeSeconds = 1;

    private static readonly ParticleSettings s_trail = Particles.Sparkle with { StaysBehind = true, Rate = 45, Area = new(50, 50), Size = (26, 54) };

    /// <summary>Lets a thing fly into a cell that is kept for it. It glitters on its way, and becomes what the cell shows.</summary>
    /// <param name="way">The flight to the middle of the cell.</param>
    public static async Task Fetch(this GraphBar bar, Node thing, int cell, Tween way, CancellationToken token)
    {
        var trail = thing.Effect(s_trail, order: thing.Get<SpriteRenderer>()!.SortingOrder - 1);
        trail.Play();
        await way.Finished(token);
        bar.Take(cell);
        thing.Get<SpriteRenderer>()!.Enabled = false;
        Vanish(thing, trail).Forget();
    }

    /// <summary>What glitters still stays a moment longer.</summary>
    private static async Task Vanish(Node thing, ParticleSystem trail)
    {
        trail.Stop();
        await Wait.Seconds(FadeSeconds, thing.Lifetime.Token);
        thing.Destroy();
    }
}
