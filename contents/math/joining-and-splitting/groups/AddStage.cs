namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Each tap on a button adds a thing to its group, until the whole is there.</summary>
public class AddStage : GroupsStage, IKnowsNextMoves
{
    private const float Pale = 0.4f, GrowSeconds = 0.4f, HandSeconds = 0.6f, FullSeconds = 1;

    public ClickableObject[] buttons = [];

    /// <summary>The things of each group, as many as can be.</summary>
    public Node[][] things = [];

    /// <summary>Where the first, the second, the third thing of all lies; none where each group has its own places.</summary>
    public Vector2[] row = [];

    /// <summary>How many fit into each group. Where they make more than the whole, the child decides.</summary>
    public int[] room = [];

    /// <summary>Whether one group is filled after the other.</summary>
    public bool isInTurn;

    /// <summary>Whether each group gets its first thing while the story is told, before the child's turn.</summary>
    public bool givesFirst;

    /// <summary>For each button the key of what is said when only this one adds something still; none where the child finds out.</summary>
    public string[] calls = [];

    /// <summary>Whether the number of a full group turns purple, and its button goes.</summary>
    public bool marksFull;

    /// <summary>The keys of how each button sounds.</summary>
    private static readonly string[] s_sounds = [Joining_SoundKey.plop, Joining_SoundKey.mn607_08_pop, Joining_SoundKey.MM413_pluck_4];

    private int[] _counts = [];

    private bool CanPress => Interact is { CanInteractAndNotInteracting: true };

    protected override Node[] Asked => [.. buttons.Where((_, group) => IsOpen(group)).Select(static button => button.Node)];

    protected override void OnCreate()
    {
        base.OnCreate();
        _counts = new int[room.Length];
        foreach (var thing in things.SelectMany(static group => group))
            thing.IsSwitchedOn = false;
        foreach (var (group, button) in buttons.Index())
        {
            button.ClickPredicate += (_, _) => CanPress && !IsFull(group);
            button.OnClick += (_, _) => Press(group);
        }
        ShowOpen();
    }

    protected override async Task Begin()
    {
        for (var group = 0; givesFirst && group < buttons.Length; group++)
        {
            HandGuideUtils.Click(shareData?.HandGuide, buttons[group].Node.Position);
            await Pause(HandSeconds);
            Add(group);
            await Pause(HandSeconds);
        }
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is { CanInteract: true } ? buttons.Where((_, group) => IsOpen(group)).OrderBy(button => _counts[Array.IndexOf(buttons, button)]).Select(static button => new Move.Tap(button.Node)) : [];

    /// <summary>Something new comes to its group.</summary>
    protected virtual void Bring(Node thing, ClickableObject button) => thing.PopUp(GrowSeconds);

    private bool IsFull(int group) => _counts[group] == room[group] || _counts.Sum() == whole;

    private bool IsOpen(int group) => !IsFull(group) && (!isInTurn || _counts.Zip(room).Take(group).All(static before => before.First == before.Second));

    /// <summary>A button that adds nothing now is pale.</summary>
    private void ShowOpen()
    {
        foreach (var (group, button) in buttons.Index())
            if (!marksFull || !IsFull(group))
                button.Node.ExSetAlpha(IsOpen(group) ? 1 : Pale);
            else if (button.Node.IsSwitchedOn)
                Retire(group);
    }

    private void Retire(int group)
    {
        tags[group].ShowFull();
        buttons[group].Node.ExFadeActive(false, GrowSeconds);
    }

    /// <summary>Whoever presses the button of a later group hears and sees at once which one comes first.</summary>
    private void Press(int group)
    {
        Interact!.ClickInteraction();
        if (IsOpen(group))
        {
            Answer(group);
            return;
        }
        SoundLoader.PlayFromKey(Joining_SoundKey.mo503_03_touch);
        ShowStep(token => Task.WhenAll(RepeatTask(token), ShowNextMove(token)));
    }

    private void Answer(int group)
    {
        Hit();
        Add(group);
        if (IsFull(group))
        {
            SoundLoader.PlayFromKey(Joining_SoundKey.full);
            Burst(tags[group].Node);
        }
        if (_counts.Sum() == whole)
        {
            if (isInTurn)
                SpokenNumber.Say(_counts[group]);
            Finish(_counts).Forget();
        }
        else if (_counts[group] == room[group])
            GoOn(group).Forget();
    }

    /// <summary>A group is full: its number is said, and whoever hasn't gone on yet hears where.</summary>
    private async Task GoOn(int group)
    {
        var (sum, open) = (_counts.Sum(), Asked);
        var call = calls.Length > 0 && open.Length == 1 ? calls[Array.FindIndex(buttons, button => button.Node == open[0])] : "";
        // Whoever has gone on, and waits later, needs that, too.
        if (call.Length > 0)
            OpenTurn(call);
        await Pause(MathF.Max(FullSeconds, SpokenNumber.Say(_counts[group])));
        if (call.Length > 0 && _counts.Sum() == sum)
        {
            GiveTask(call, open);
            ShowStep();
        }
    }

    private void Add(int group)
    {
        SoundLoader.PlayFromKey(s_sounds[group]);
        buttons[group].Node.Pulse(0.88f, 0.2f);
        var thing = things[group][_counts[group]];
        if (row.Length > 0)
            thing.LocalPosition = new(row[_counts.Sum()], 0);
        _counts[group]++;
        Bring(thing, buttons[group]);
        tags[group].Show(_counts[group]);
        ShowOpen();
    }
}
