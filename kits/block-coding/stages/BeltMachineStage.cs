namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>
/// A belt brings a row of things to a machine, which works at the place of the first one. When one is spoiled, all go up in smoke, and new
/// ones come.
/// </summary>
public abstract class BeltMachineStage : MachineStage
{
    private const float FarAway = 1800, FarSeconds = 1.6f, StepSeconds = 0.9f, SmokeSeconds = 0.6f, AboveFeet = 90;

    public Belt belt = null!;

    /// <summary>What the belt brings, below its node. It stands where it is while the child fills the slots.</summary>
    public IReadOnlyList<Node> things = [];

    private Vector3[] _places = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        _places = [.. things.Select(static thing => thing.LocalPosition)];
        Renew();
    }

    /// <summary>Makes a thing as it was at first.</summary>
    protected abstract void Renew(Node thing);

    protected override Task Appear() => Ride(-FarAway, FarSeconds);

    protected override Task GoOn(int step, CancellationToken run) => Ride(_places[0].X - _places[1].X, StepSeconds);

    protected override async Task StartOver()
    {
        SoundLoader.PlayFromKey(Coding_SoundKey.c0162_11_explode);
        foreach (var thing in things)
            blockDestroyParticlePool!.PlayParticle(thing.Position + new Vector3(0, AboveFeet, 0));
        Renew();
        await Pause(SmokeSeconds);
        await Ride(-FarAway, FarSeconds);
    }

    /// <summary>All ride on, out of sight.</summary>
    protected Task Leave() => Ride(-FarAway, FarSeconds);

    /// <summary>New things wait where nobody sees them.</summary>
    private void Renew()
    {
        foreach (var (thing, place) in things.Zip(_places))
        {
            belt.Release(thing);
            thing.LocalPosition = place + new Vector3(FarAway, 0, 0);
            Renew(thing);
            belt.Carry(thing);
        }
    }

    private async Task Ride(float way, float seconds)
    {
        SoundLoader.PlayFromKey(Coding_SoundKey.BeltMoves);
        await belt.Run(way, seconds);
    }
}
