namespace Tovana.Contents.Math.Groups;

/// <summary>The child taps one thing after the other, and finds a group in each.</summary>
public class TapGroupsStage : GroupStage, IKnowsNextMoves
{
    public HiddenGroup[] groups = [];

    /// <summary>The key of what those call who hide something, if they do.</summary>
    public string call = "";

    private readonly List<Bundle> _counted = [];

    protected override IEnumerable<Bundle> Counted => _counted;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => groups.Where(static group => !group.IsOpen).Select(static group => new Move.Tap(group.cover));

    protected override Task Run()
    {
        Interact!.OnCanInteractChange += isOpen =>
        {
            if (isOpen)
                foreach (var group in groups.Where(static group => !group.IsOpen))
                    group.cover.Pulse(1.06f, 0.5f);
        };
        foreach (var group in groups)
            WhenCounted(group.cover, () => !group.IsOpen, () => Open(group).Forget());
        Node.Add<CountingFinger>(finger => finger.left = () => groups.Where(static group => !group.IsOpen).Select(static group => group.cover));
        return base.Run();
    }

    /// <summary>Whoever sits there calls when the child has heard what is hidden.</summary>
    protected override async Task GiveTask(bool isNew)
    {
        var given = base.GiveTask(isNew);
        if (!isNew)
            await SoundLoader.Quiet(Visit);
        if (OpenCount == 0)
            SoundLoader.PlaySfxFromKey(call);
        await given;
    }

    protected override async Task Leave()
    {
        await base.Leave();
        await Pause(groups.Max(static group => group.Cheer()));
    }

    private async Task Open(HiddenGroup group)
    {
        Accept();
        SoundLoader.PlaySfxFromKey(Groups_SoundKey.ld409_02_success);
        _counted.Add(group.things);
        await group.Open(Visit);
        await Count(group.Node);
    }
}
