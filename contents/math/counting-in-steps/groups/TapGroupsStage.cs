namespace Tovana.Contents.Math.Groups;

/// <summary>The child taps one thing after the other, and finds a group in each.</summary>
public class TapGroupsStage : GroupStage, IKnowsNextMoves
{
    public HiddenGroup[] groups = [];

    private readonly List<Bundle> _counted = [];

    protected override IEnumerable<Bundle> Counted => _counted;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Interact!.OnCanInteractChange += isOpen =>
        {
            if (isOpen)
                foreach (var group in groups.Where(static group => !group.IsOpen))
                    group.cover.Pulse(1.06f, 0.5f);
        };
        foreach (var group in groups)
        {
            var touch = WhenTapped(group.cover, () => Open(group).Forget());
            touch.ClickPredicate += (_, _) => !group.IsOpen;
        }
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => groups.Where(static group => !group.IsOpen).Select(static group => new Move.Tap(group.cover));

    private async Task Open(HiddenGroup group)
    {
        Accept();
        SoundLoader.PlaySfxFromKey(Groups_SoundKey.ld409_02_success);
        _counted.Add(group.things);
        await group.Open(Visit);
        await Count(group.Node);
    }
}
