namespace Tovana.Contents.Math.MO665;

/// <summary>Water that a robot sprays at something, a few drops one after the other.</summary>
public sealed class WaterJet : Component
{
    private const int Drops = 4;
    private const float Apart = 0.08f, FlightSeconds = 0.5f, DropSize = 64;

    private readonly List<Node> _drops = [];
    private ParticleSystem _splash = null!;

    /// <summary>Heard when the water leaves, and when it arrives.</summary>
    public string shotSound = "", hitSound = "";

    /// <param name="size">The size of the drops; 1 is the usual one.</param>
    public static WaterJet Add(Node parent, string shotSound, string hitSound, float size = 1)
    {
        var jet = new Node("water", parent).Add<WaterJet>(own => (own.shotSound, own.hitSound) = (shotSound, hitSound));
        for (var i = 0; i < Drops; i++)
        {
            jet._drops.Add(jet.Node.Picture(Pictures.Get("droplet"), Vector2.Zero, DropSize * size, order: 90).Node);
            jet._drops[i].IsSwitchedOn = false;
        }
        jet._splash = jet.Node.Effect(Particles.Splash);
        jet._splash.Node.LocalScale = new(size);
        return jet;
    }

    /// <summary>Hits something, which doesn't like it.</summary>
    public async Task Spray(Vector3 from, SkeletonRenderer target)
    {
        var goal = target.Node.ExGetSeenMiddle();
        SoundLoader.PlayFromKey(shotSound);
        await Task.WhenAll(_drops.Select((drop, i) => Fly(drop, from, goal, i * Apart)));
        SoundLoader.PlayFromKey(hitSound);
        _splash.PlayOnce(goal);
        target.State.PlayOnce("Damage");
    }

    private async Task Fly(Node drop, Vector3 from, Vector3 goal, float delay)
    {
        await Wait.Seconds(delay, Lifetime.Token);
        (drop.Position, drop.IsSwitchedOn) = (from, true);
        await drop.MoveTo(goal, FlightSeconds).Ease(Ease.Linear).Finished(Lifetime.Token);
        drop.IsSwitchedOn = false;
    }
}
