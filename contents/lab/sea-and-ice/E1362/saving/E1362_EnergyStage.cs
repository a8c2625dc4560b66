namespace Tovana.Contents.Exp.E1362;

/// <summary>Five power plants without smoke. The child switches them on, and hears how each of them works.</summary>
public sealed class E1362_EnergyStage : StageBase
{
    private const float LookSeconds = 1;

    private readonly HashSet<Node> _working = [];

    public TellingThings plants = null!;

    /// <summary>Each with the keys of what is said and heard when it works, and how many seconds it takes until it is heard.</summary>
    public IReadOnlyList<(SkeletonRenderer Plant, string Line, string Sound, float After)> sources = [];

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        GiveTask(E1362_SoundKey.kr_E1362_black_04);
        await plants.Explore(Switch, E1362_SoundKey.kr_E1362_black_04, Visit);
        SoundLoader.StopBGM();
        CompleteStage();
    }

    /// <summary>A second touch switches it off again.</summary>
    private async Task Switch(Node touched)
    {
        plants.ShowButton();
        var (plant, line, sound, after) = sources.First(source => source.Plant.Node == touched);
        if (_working.Remove(touched))
        {
            plant.State.Set(0, "idle", loop: true);
            return;
        }
        _working.Add(touched);
        plant.State.PlayOnce("start", then: "work");
        var said = Say(line);
        if (after > 0)
            await Pause(after);
        SoundLoader.PlaySfxFromKey(sound);
        await said;
    }
}
