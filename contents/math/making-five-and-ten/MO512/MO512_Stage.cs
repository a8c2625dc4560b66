namespace Tovana.Contents.Math.MO512.Script;

/// <summary>Some of the five ants are at home. The child taps how many are still missing, and they come.</summary>
public sealed class MO512_Stage : AntStage
{
    private const float HopHeight = 60, HopSeconds = 0.4f;

    /// <summary>Those who are missing, and those in the room.</summary>
    public SkeletonRenderer[] leftAnts = [], rightAnts = [];

    /// <summary>The ball with the number of those in the room.</summary>
    public Node homeButton = null!;

    /// <summary>Where ants are missing.</summary>
    public Node[] antsSilhouette = [];

    public Node leftNum = null!, rightNum = null!, targetNum = null!;

    /// <summary>The empty places that the child has counted with its finger, in this order.</summary>
    private readonly List<Node> _counted = [];

    protected override IEnumerable<SkeletonRenderer> Ants => rightAnts;

    protected override void OnCreate()
    {
        base.OnCreate();
        leftNum.IsSwitchedOn = rightNum.IsSwitchedOn = targetNum.IsSwitchedOn = false;
        foreach (var place in antsSilhouette)
        {
            // As large as an ant.
            place.Area(new(170, 130), new(0, 52));
            WhenTapped(place, () => Count(place));
        }
    }

    /// <summary>Whoever has counted the ants that it sees hears what is asked.</summary>
    protected override string WhyNot(Node ball) => ball == homeButton ? MO512_SoundKey.AtHome : "";

    protected override async Task Run()
    {
        await Pause(0.2f);
        await Ask();
    }

    /// <summary>Whichever is touched twice keeps its number. Behind the last one, counting begins anew.</summary>
    private void Count(Node place)
    {
        if (_counted.Count == antsSilhouette.Length && place != _counted[^1])
            _counted.Clear();
        if (!_counted.Contains(place))
            _counted.Add(place);
        place.Pulse();
        SpokenNumber.Say(_counted.IndexOf(place) + 1);
    }

    protected override async Task Clear()
    {
        SoundLoader.PlaySfxFromKey(MO512_SoundKey.mn607_07_marimba);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MO512_SoundKey.mn509_05_linestep_02);
        // The first one goes through to the last place.
        await Task.WhenAll(leftAnts.Select((ant, i) => AntWalk.Go(ant, [.. AntHill.Tunnel, AntHill.Place(leftAnts.Length - 1 - i)], i * 0.6f, Visit)));
        foreach (var place in antsSilhouette)
            place.IsSwitchedOn = false;
        await Count(leftAnts.Reverse(), leftNum);
        await Count(rightAnts, rightNum);
        PopUp(targetNum);
        await Pause(0.5f);
        await Explain($"{leftAnts.Length} + {rightAnts.Length} = {AntHill.Places}", leftNum, rightNum, targetNum);
        foreach (var ant in leftAnts.Concat(rightAnts))
            ant.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(MO512_SoundKey.c0162_05_success_02);
        await Pause(1);
        await CompleteStage(MO512_SoundKey.mn401_02_stageclear);
    }

    /// <summary>Each ant cheers at its number.</summary>
    private async Task Count(IEnumerable<SkeletonRenderer> ants, Node sign)
    {
        foreach (var (i, ant) in ants.Index())
        {
            ant.Node.JumpTo(ant.Node.Position, HopHeight, HopSeconds);
            await Pause(SpokenNumber.Say(i + 1) + 0.25f);
        }
        PopUp(sign);
        await Pause(0.4f);
    }
}
