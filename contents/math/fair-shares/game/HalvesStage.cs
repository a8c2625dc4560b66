namespace Tovana.Contents.Math.FairShares;

/// <summary>All go into one place, but only half of them are there at first. The others come when these are in; each group is counted as it comes.</summary>
public sealed class HalvesStage : GatherStage
{
    /// <summary>The keys of what is said of the second half, and of what is heard when they come.</summary>
    public string more = "", comes = "";

    /// <summary>The key of what is said in place of a bare "one" of the first group: what is counted are groups, and not the things in them.</summary>
    public string first = "";

    private int _come;

    protected override int LeftAfter(int count) => (_come - count) * Size;

    protected override bool IsAwaited(int count) => count == _come;

    protected override void Tell(int count)
    {
        if (count == 1)
            SoundLoader.PlayFromKey(first);
        else
            base.Tell(count);
    }

    protected override Task Present() => Come(what);

    protected override async Task Serve(Bundle group, int count)
    {
        await base.Serve(group, count);
        if (count == _come && count < Groups.Count)
            await Come(more);
    }

    private Task Come(string line)
    {
        var served = _come;
        SoundLoader.PlaySfxFromKey(comes);
        return Task.WhenAll(Say(line), pile.Come(Groups.Count / 2, Count, Visit));

        void Count()
        {
            _come++;
            left.Show(LeftAfter(served));
        }
    }
}
