namespace Tovana.Modules.Sharing;

/// <summary>The child brings things to those who want them. Each wants so many, and together they take all.</summary>
public abstract class SharingStage : AskingStage
{
    public LoosePiece[] pieces = [];

    /// <summary>What each friend gets, from the left.</summary>
    public Share[] shares = [];

    /// <summary>The sign with the number of all things.</summary>
    public Node total = null!;

    /// <summary>The key of the sum.</summary>
    public string sum = "";

    /// <summary>The keys of the sounds when a thing is taken, comes back, and lies in its place.</summary>
    protected abstract (string Taken, string Back, string Lies) Sounds { get; }

    /// <summary>All that comes before the child's turn, and its opening.</summary>
    protected abstract override Task Run();

    /// <summary>All things are shared out.</summary>
    protected abstract Task Finish();

    /// <summary>A friend has got all that it wants, and another one is still waiting.</summary>
    protected virtual Task GoOn(Share full) => Task.CompletedTask;

    /// <summary>What is seen when a thing has found its place.</summary>
    protected virtual void Welcome(LoosePiece piece, Share share)
    {
        piece.Node.Pulse(1.15f);
        Burst(piece.Node);
        share.friend?.State.PlayOnce(share.IsFull ? "clear" : "correct");
    }

    /// <summary>How a thing that was dropped elsewhere is answered.</summary>
    protected virtual void Refuse(Drop drop)
    {
        var share = shares.FirstOrDefault(share => share.place == drop.Place || share.place.Covers(drop.Piece.Node.ExGetSeenMiddle()));
        if (share?.friend is not { } friend)
            return;
        // Who has enough shakes the head, too.
        friend.State.PlayOnce("wrong");
        if (share.IsFull)
            SoundLoader.PlayFromKeyIfNonePlaying(SharingStage_SoundKey.Enough);
    }

    /// <summary>What is said of a thing that lies in its place, after its number.</summary>
    protected virtual Task Approve() => Task.CompletedTask;

    /// <summary>What nobody gets isn't shared, and neither is what somebody gets who has enough.</summary>
    protected override bool CountsSlips => true;

    protected virtual bool MayTake(Share share) => true;

    /// <summary>So long a friend is glad of a thing before the next one can be taken.</summary>
    protected virtual float GladSeconds => 0;

    protected override void OnCreate()
    {
        foreach (var share in shares)
            share.place.Takes = _ => MayTake(share);
        foreach (var piece in pieces)
        {
            piece.OnBeginDragEvent += (_, _) => SoundLoader.PlayFromKey(Sounds.Taken);
            piece.Dropped += Judge;
            piece.Settled += () => Arrive(piece).Forget();
        }
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            CloseTurn();
            Hit();
            SoundLoader.PlayFromKey(Sounds.Lies);
            return;
        }
        SoundLoader.PlayFromKey(Sounds.Back);
        MissAndHelp();
        Refuse(drop);
    }

    private async Task Arrive(LoosePiece piece)
    {
        var share = shares.First(share => share.place == piece.Place);
        Welcome(piece, share);
        var count = share.before + share.place.Pieces.Count;
        if (!share.IsFull)
        {
            // Whoever goes on at once needn't hear how many there are.
            await GoOn(async () =>
            {
                await Pause(SpokenNumber.Say(count));
                await Approve();
            }, GladSeconds);
            return;
        }
        var isLast = Array.TrueForAll(shares, static share => share.IsFull);
        await Task.WhenAll(Pause(SpokenNumber.Say(count)), Pause(isLast ? 0 : GladSeconds));
        if (isLast)
        {
            await Finish();
            CompleteStage();
            return;
        }
        await GoOn(share);
        ReopenTurn();
    }
}
