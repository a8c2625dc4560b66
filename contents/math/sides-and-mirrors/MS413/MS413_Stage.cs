namespace Tovana.Contents.Math.MS413;

/// <summary>The child completes one half of a picture. Then the sheet folds, and the halves cover each other.</summary>
public sealed class MS413_Stage : StageBase, IShowsOnCard
{
    private const float FoldSeconds = 1.2f, FlapSeconds = 0.3f, FlapDegrees = 50, SameColumn = 60, SecondsFolded = 1.5f, SecondsAtEnd = 3;

    /// <summary>So long a piece settles in its place before the child can take the next one.</summary>
    private const float SettleSeconds = 0.8f;

    /// <summary>The half that the child completes, and the other one. Both hang on the fold.</summary>
    public Node paper = null!, other = null!;
    public LoosePiece[] pieces = [];

    /// <summary>Where each piece belongs, in their order.</summary>
    public DropPlace[] slots = [];
    public ParticleSystem clear = null!;

    /// <summary>They only lie there, but many want to color the empty half.</summary>
    public Node[] tools = [];

    /// <summary>About which axis the sheet folds.</summary>
    public Vector3 axis;

    /// <summary>The keys of what is said: the task, while the sheet folds, while it is folded, and when it is open again.</summary>
    public string task = "", folding = "", folded = "", ending = "";

    Node? IShowsOnCard.OnCard => paper.Parent;

    protected override bool CountsSlips => true;

    protected override Task Run()
    {
        foreach (var (i, slot) in slots.Index())
            (slot.Takes, slot.Wants) = (piece => piece == pieces[i], piece => piece == pieces[i] && !LiesOnOther(piece));
        foreach (var piece in pieces)
        {
            piece.StaysWhenWrong = true;
            piece.Dropped += Judge;
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MS413_SoundKey.mm401_02_drop_02);
        }
        foreach (var tool in tools)
            OnlyShown.Add(tool, MS413_SoundKey.NoTools);
        StaysHere(other, MS413_SoundKey.StaysThere);
        GiveTask(task);
        ShowHow();
        return Task.CompletedTask;
    }

    /// <summary>Many lay like on like: a wing on the wing that is there already.</summary>
    private bool LiesOnOther(LoosePiece piece) => other.ExGetSeenArea()?.Contains(piece.Node.ExGetSeenMiddle().AsVector2()) == true;

    /// <summary>Whether the child has kept the order from top to bottom in a reflection: the other half would only confirm that.</summary>
    private bool IsUpright(Drop drop) => axis == Vector3.UnitX && drop.Place is { } place
        && MathF.Abs(place.Node.Position.X - slots[Array.IndexOf(pieces, drop.Piece)].Node.Position.X) < SameColumn;

    /// <summary>What covers its own place, be it only with its edge, belongs there, whatever else it lies on.</summary>
    private bool Covers(LoosePiece piece, DropPlace own) =>
        !LiesOnOther(piece) && piece.Node.ExGetSeenArea() is { } area && own.Node.ExGetSeenArea() is { } place && area.Overlaps(place);

    private void Judge(Drop drop)
    {
        var own = slots[Array.IndexOf(pieces, drop.Piece)];
        if (drop.IsRight || Covers(drop.Piece, own))
        {
            if (!drop.IsRight)
                drop.Piece.Settle(own);
            SoundLoader.StopNarration();
            Hit();
            SoundLoader.PlaySfxFromKey(MS413_SoundKey.mm401_02_drop_02);
            clear.PlayOnce(own.Node.Position);
            if (Array.TrueForAll(slots, static slot => !slot.IsFree))
                Fold().Forget();
            else
                CloseFor(SettleSeconds).Forget();
        }
        else
        {
            SoundLoader.PlaySfxFromKey(MS413_SoundKey.c0263_11_blockfail);
            MissAndHelp();
            SoundLoader.PlayFromKey(LiesOnOther(drop.Piece) ? MS413_SoundKey.AlreadyDone
                : drop.Place is null ? "" : IsUpright(drop) ? MS413_SoundKey.InWater : MS413_SoundKey.WrongPlace);
            drop.Piece.GoHome().Forget();
        }
    }

    private async Task Fold()
    {
        CloseTurn();
        await Pause(SettleSeconds);
        var said = SoundLoader.PlayFromKey(folding);
        SoundLoader.PlaySfxFromKey(MS413_SoundKey.ls401_08_slidewhoosh_crop);
        await Turn(0, 180, FoldSeconds, paper);
        clear.PlayOnce(other.Position);
        await Pause(MathF.Max(said - FoldSeconds, SecondsFolded));
        await Say(folded);
        SoundLoader.PlaySfxFromKey(MS413_SoundKey.ls401_08_slidewhoosh_crop);
        await Turn(180, 0, FoldSeconds, paper);
        Flap().Forget();
        await Say(ending);
        SoundLoader.PlaySfxFromKey(MS413_SoundKey.mn413_stageclear_03);
        clear.PlayOnce(other.Position);
        await Pause(SecondsAtEnd);
        CompleteStage();
    }

    /// <summary>Until the stage ends.</summary>
    private async Task Flap()
    {
        while (true)
        {
            await Turn(0, FlapDegrees, FlapSeconds, paper, other);
            await Turn(FlapDegrees, 0, FlapSeconds, paper, other);
        }
    }

    /// <summary>Turns one half about the fold, or both like wings.</summary>
    private async Task Turn(float from, float to, float seconds, params Node[] halves)
    {
        foreach (var half in halves)
            Tween.Between(from, to, seconds, degrees => half.LocalAngles = axis * degrees).On(half).Ease(Ease.InOutQuad);
        await Pause(seconds);
    }
}
