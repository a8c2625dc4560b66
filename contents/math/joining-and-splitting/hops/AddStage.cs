namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Each tap on a button adds a thing to its group, one group after the other or as the child likes, until the whole is there.</summary>
public sealed class AddStage : HopStage, IKnowsNextMoves
{
    private const float Pale = 0.4f;

    public ClickableObject[] buttons = [];

    /// <summary>The things of both groups, as many as can be.</summary>
    public Node[][] things = [];

    /// <summary>How many fit into each group. Where they make more than the whole, the child decides.</summary>
    public int[] room = [];

    private readonly int[] _counts = new int[2];

    private bool IsFree => room.Sum() > whole;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var thing in things.SelectMany(static group => group))
            thing.IsSwitchedOn = false;
        foreach (var (group, button) in buttons.Index())
        {
            button.ClickPredicate += (_, _) => Interact is { CanInteractAndNotInteracting: true } && IsOpen(group);
            button.OnClick += (_, _) => Add(group);
        }
        ShowOpen();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is { CanInteract: true } ? buttons.Where((_, group) => IsOpen(group)).OrderBy(button => _counts[Array.IndexOf(buttons, button)]).Select(static button => new Move.Tap(button.Node)) : [];

    private bool IsOpen(int group) => _counts[group] < room[group] && (IsFree || group == 0 || _counts[0] == room[0]);

    /// <summary>A button that adds nothing now is pale.</summary>
    private void ShowOpen()
    {
        foreach (var (group, button) in buttons.Index())
            button.Node.ExSetAlpha(IsOpen(group) ? 1 : Pale);
    }

    private void Add(int group)
    {
        Interact!.ClickInteraction();
        Hit();
        SoundLoader.PlayFromKey(Hops_SoundKey.plop);
        buttons[group].Node.Pulse(0.88f, 0.2f);
        var thing = things[group][_counts[group]];
        thing.IsSwitchedOn = true;
        thing.Pulse(1.3f);
        tags[group].Show(++_counts[group]);
        ShowOpen();
        if (_counts.Sum() == whole)
            Finish(_counts[0], _counts[1]).Forget();
    }
}
