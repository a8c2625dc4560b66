namespace Tovana.Contents.Math.FairShares;

/// <summary>One thing for all friends: the child cuts it into equal pieces, and everybody gets one.</summary>
public class CutStage : ShareStage
{
    private const float FadeSeconds = 0.35f, MoveSeconds = 0.6f, Apart = 1.16f, Board = 1.25f;

    public CutPicture whole = null!;

    /// <summary>What it lies on.</summary>
    public Node board = null!;

    /// <summary>How many pieces there are.</summary>
    public CountCard count = null!;

    /// <summary>Where the pieces come to lie when all is cut, and how large they are then.</summary>
    public Vector2[] homes = [];

    public float pieceSize = 0.5f;

    /// <summary>Where a piece lies on a friend, or a friend on its piece, seen from there.</summary>
    public Vector2 spot;

    /// <summary>How much smaller a piece is with a friend, where it would hide the face; or a friend with a piece.</summary>
    public float held = 1;

    /// <summary>Whether the pieces stay, and the friends are brought to them.</summary>
    public bool friendsCome;

    /// <summary>The keys: who is here, what there is for them, what came of cutting it, and what to do then.</summary>
    public string who = "", what = "", parted = "", give = "";

    private int _given;
    private bool _isCutting, _isLeft;

    /// <summary>Whether each touch beside the tools is a cut that was given up: as soon as one was let go too soon, until it has come to its end. A single tool is meant in any case.</summary>
    private bool IsCutAnywhere => _isLeft || whole.Lines.Count == 1;

    /// <summary>The tool is back at its line at once.</summary>
    protected override float SecondsAfterMistake => whole.IsParted ? base.SecondsAfterMistake : 0;

    protected override void OnCreate()
    {
        whole.Node.IsSwitchedOn = board.IsSwitchedOn = count.Node.IsSwitchedOn = false;
        foreach (var line in whole.Lines)
            line.Node.IsSwitchedOn = false;
        whole.Cut += () =>
        {
            _isLeft = false;
            SoundLoader.PlayFromKey(FairShares_SoundKey.mn618_cutobject_1);
        };
        whole.Missed += () =>
        {
            _isLeft = true;
            Regret(FairShares_SoundKey.ToTheEnd);
        };
        whole.Parted += () => Part().Forget();
        WhenTapped(whole.Surface, () =>
        {
            SoundLoader.PlayFromKey(FairShares_SoundKey.c0162_04_pop);
            if (!IsCutAnywhere)
                ShowStep();
        });
        foreach (var thing in new[] { board, whole.Surface })
            StaysHere(thing, () =>
            {
                if (!IsCutAnywhere)
                    AskAgain();
            });
    }

    protected override void OnUpdate()
    {
        _isCutting |= whole.Lines.Any(static line => line.IsHeld);
        if (!Game.Input.WentUp())
            return;
        if (!_isCutting && IsCutAnywhere && !whole.IsParted && Interact is { CanInteract: true })
            Regret("");
        _isCutting = false;
    }

    protected override async Task Open()
    {
        await Explain(who, [.. friends.Select(static friend => friend.Node)]);
        foreach (var friend in friends)
            friend.Node.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        SoundLoader.PlayFromKey(FairShares_SoundKey.mn607_08_pop);
        foreach (var thing in new[] { board, whole.Node, count.Node })
        {
            thing.ExFadeActive(true, FadeSeconds);
            thing.Pulse(1.12f);
        }
        await Say(what);
    }

    /// <summary>The tools come with the task.</summary>
    protected override void Begin()
    {
        foreach (var line in whole.Lines)
            line.Node.ExFadeActive(true, FadeSeconds);
        GiveTask(task);
        ShowHow();
    }

    protected override async Task<bool> Receive(LoosePiece piece, DropPlace place)
    {
        Burst(piece.Node);
        // Whoever is brought to a friend who sits there comes to a seat that is taken.
        if (friendsCome)
            place.BelongsTo(piece.Node);
        var friend = (friendsCome ? piece.Node : place.Node).Get<SkeletonRenderer>()!;
        friend.State.Set(0, "clear", loop: true);
        if (held < 1)
            piece.Node.ScaleTo(friendsCome ? held : pieceSize * held, MoveSeconds / 2);
        var (said, isDone) = (SpokenNumber.Say(++_given), _given == friends.Length);
        // The next number cuts this one off.
        await Pause(isDone ? said : 0);
        return isDone;
    }

    protected override async Task Close()
    {
        board.ExFadeActive(false, FadeSeconds);
        await Explain(FairShares_SoundKey.fair, [.. friends.Select(static friend => friend.Node)]);
    }

    /// <summary>All lines are cut: the pieces are counted, and the friends come back.</summary>
    private async Task Part()
    {
        CloseTurn();
        Hit();
        await Pause(0.3f);
        whole.Spread(Apart, 0.4f);
        count.Show(friends.Length);
        await Say(parted);
        foreach (var (i, part) in whole.Parts.Index())
        {
            part.MoveTo(homes[i], MoveSeconds);
            part.ScaleTo(pieceSize, MoveSeconds);
        }
        if (friendsCome)
            board.ExFadeActive(false, FadeSeconds);
        board.MoveTo(homes.Aggregate(Vector2.Add) / homes.Length, MoveSeconds);
        board.ScaleTo(pieceSize * Board, MoveSeconds);
        await Pause(MoveSeconds);
        foreach (var friend in friends)
            friend.Node.ExFadeActive(true, FadeSeconds);
        var places = friendsCome ? whole.Parts : [.. friends.Select(static friend => friend.Node)];
        foreach (var place in places)
            place.Add<DropPlace>(place => place.Spot = _ => spot);
        foreach (var thing in friendsCome ? [.. friends.Select(static friend => friend.Node)] : whole.Parts)
            Carry(thing.Add<LoosePiece>());
        GiveTask(give, [.. friends.Select(static friend => friend.Node)]);
        ShowHow();
    }
}
