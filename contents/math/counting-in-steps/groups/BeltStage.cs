namespace Tovana.Contents.Math.Groups;

/// <summary>What the child taps, or what is filled then, rolls in on a belt. Where somebody sells it, that one claps, and all of it rolls away in the end.</summary>
public sealed class BeltStage : TapGroupsStage
{
    private const float BeltWay = 2000, RollSeconds = 2, GatherSeconds = 0.5f;

    public Belt belt = null!;

    /// <summary>What rolls in. It stands where it will stop.</summary>
    public Node[] load = [];

    protected override Task Run()
    {
        if (friend is not null)
            Sigh(() => LookRound(friend)).Forget();
        return base.Run();
    }

    protected override Task Arrive() => Roll();

    /// <summary>Who sells it reads along.</summary>
    protected override Task Recount()
    {
        friend?.State.Set(0, "talk", loop: true);
        return base.Recount();
    }

    protected override async Task Leave()
    {
        friend?.State.Set(0, "idle", loop: true);
        await base.Leave();
        if (friend is null)
            return;
        bundleLine!.Close();
        foreach (var group in Counted)
        {
            group.Tie(GatherSeconds);
            group.Gather(GatherSeconds);
        }
        await Pause(GatherSeconds);
        await Roll();
    }

    protected override void OnCreate()
    {
        foreach (var thing in load)
        {
            thing.LocalPosition -= new Vector3(BeltWay, 0, 0);
            belt.Carry(thing);
        }
    }

    /// <summary>Who sells it looks round until the first of it is gone.</summary>
    private void LookRound(SkeletonRenderer seller)
    {
        if (OpenCount > 0)
            return;
        seller.State.PlayOnce("curious");
        seller.Call(Cry.Wonder);
    }

    private Task Roll()
    {
        SoundLoader.PlaySfxFromKey(Groups_SoundKey.mn416_ferris_2);
        return belt.Run(BeltWay, RollSeconds);
    }

    protected override void Praise()
    {
        if (friend is not null)
            SoundLoader.PlaySfxFromKey(Groups_SoundKey.mo402_07_clap_02);
        base.Praise();
    }
}
