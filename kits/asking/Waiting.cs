namespace Tovana.Modules.Asking;

/// <summary>What friends and things do while it isn't their turn.</summary>
public static class Waiting
{
    private const float ShadeSeconds = 0.3f, RestSeconds = 2.5f;

    private static readonly Color s_shade = Color.Rgb(0xA8A8B4);
    private static readonly string[] s_rests = ["idle", "idle2"];

    /// <summary>Lays something into the shade as long as it can't be chosen, or takes it out again.</summary>
    public static void Shade(this Node thing, bool isShaded)
    {
        foreach (var renderer in thing.FindAll<Renderer>(Among.Active).Where(static renderer => renderer is SpriteRenderer or SkeletonRenderer))
            renderer.ColorTo(isShaded ? s_shade : Color.White, ShadeSeconds);
    }

    /// <summary>A friend who only waits stands now this way, now that way.</summary>
    public static Task Rest(this SkeletonRenderer friend, CancellationToken token) => new[] { friend }.Rest(s_rests, token);

    /// <summary>Friends who only wait do so in several ways, all in the same at a time. Whoever does something else isn't disturbed.</summary>
    public static async Task Rest(this IReadOnlyCollection<SkeletonRenderer> friends, string[] ways, CancellationToken token)
    {
        while (true)
        {
            await Wait.Seconds(RestSeconds, token);
            var way = Game.Current.Random.Pick(ways);
            foreach (var friend in friends.Where(friend => ways.Any(rest => friend.State.Current()?.Is(rest) == true)))
                friend.State.Set(0, way, loop: true);
        }
    }
}
