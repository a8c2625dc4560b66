namespace Tovana.Contents.Math.FairShares;

/// <summary>All go into one place, but only half of them are there at first. The others come when these are in; each group is counted as it comes.</summary>
public sealed class HalvesStage : GatherStage
{
    /// <summary>The keys of what is said of the second half, and of what is heard when they come.</summary>
    public string more = "", comes = "";

    private int _come;

    protected override bool IsAwaited(int count) => count == _come;

    protected override Task Present() => Come(what);

    protected override async Task Serve(Bundle group, int count)
    {
        await base.Serve(group, count);
        if (count == _come && count < Groups.Count)
            await Come(more);
    }

    private Task Come(string line)
    {
        SoundLoader.PlaySfxFromKey(comes);
        return Task.WhenAll(Say(line), pile.Come(Groups.Count / 2, () => _come++, Visit));
    }
}
