namespace Tovana.Contents.Math.FairShares;

/// <summary>The child gives things to friends, piece by piece, until all have the same.</summary>
public abstract class ShareStage : StageBase
{
    private const float ShowSeconds = 0.8f, HandRests = 0.3f, LieSeconds = 0.25f, TrayFades = 0.5f;

    public SkeletonRenderer[] friends = [];

    /// <summary>Whether the friends look sad when something went wrong.</summary>
    public bool areTouched;

    /// <summary>What the things lie in. It goes when it is empty.</summary>
    public Node? tray;

    /// <summary>Whether the next thing can be taken while the last one still comes to rest.</summary>
    public bool goesOnAtOnce;

    /// <summary>Whether the child takes things without a sound, and nothing bursts where they come to lie.</summary>
    public bool isTakenInSilence;

    /// <summary>The key of what to do first. Whoever waits hears it again.</summary>
    public string task = "";

    /// <summary>What flies over the whole picture at the end.</summary>
    public ParticleSystem clear = null!;

    /// <summary>What nobody gets isn't shared.</summary>
    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        await Open();
        Begin();
    }

    /// <summary>All that comes before the child's turn.</summary>
    protected abstract Task Open();

    /// <summary>The child's turn begins. Where nothing was dealt out as an example, that is with the task.</summary>
    protected virtual void Begin() => OpenTurn(task);

    /// <summary>A piece lies in a place where it belongs. True when all is shared out.</summary>
    protected abstract Task<bool> Receive(LoosePiece piece, DropPlace place);

    /// <summary>Whose place a piece was meant for that has been let go beside all of them, where that can be told.</summary>
    protected virtual DropPlace? PlaceBeside(LoosePiece piece) => null;

    /// <summary>What all of it was good for.</summary>
    protected abstract Task Close();

    /// <summary>Lets the child carry something, and hears where.</summary>
    protected void Carry(LoosePiece piece)
    {
        if (!isTakenInSilence)
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlayFromKey(FairShares_SoundKey.c0162_04_pop);
        piece.Dropped += drop => Judge(drop).Forget();
    }

    /// <summary>Says the task, and with its last words the hand brings the first piece to its place.</summary>
    protected async Task ShowTask(IReadOnlyList<Node> things, LoosePiece piece, DropPlace place)
    {
        BeginTask(task, things);
        await Pause(SoundLoader.GetAudioClipLengthFromKey(task) - HandRests - ShowSeconds);
        await Demonstrate(piece, place);
    }

    /// <summary>The hand brings a piece to its place, as the child shall do.</summary>
    protected async Task Demonstrate(LoosePiece piece, DropPlace place)
    {
        var to = place.Node.Get<Collider>()!.Bounds.Center;
        HandGuideUtils.Drag(shareData?.HandGuide, piece.Node.ExGetSeenMiddle(), new(to, 0), ShowSeconds);
        await Pause(HandRests);
        SoundLoader.PlayFromKey(FairShares_SoundKey.c0162_04_pop);
        await piece.Node.MoveTo(piece.Node.Position + new Vector3(to, 0) - piece.Node.ExGetSeenMiddle(), ShowSeconds).Finished(Visit);
        piece.Settle(place);
        await Lie(piece, place);
    }

    /// <summary>What the child did was no use yet.</summary>
    /// <param name="why">The key of the reason; empty where the task says it all.</param>
    protected virtual void Regret(string why)
    {
        SoundLoader.PlayFromKey(FairShares_SoundKey.mo523_02_back_02_01);
        if (areTouched)
            foreach (var friend in friends.Where(static friend => friend.Node.IsActive))
                friend.State.PlayOnce("wrong");
        MissAndReply(why).Forget();
    }

    /// <summary>What comes of a gift goes on while the child takes the next thing, unless that has to wait for it.</summary>
    protected Task LetGoOn(Task served, bool isAwaited, float secondsClosed)
    {
        if (isAwaited)
            return served;
        served.Forget();
        return Pause(secondsClosed);
    }

    private async Task Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            // Where nobody has enough yet, the task says it all.
            Regret((drop.Place ?? PlaceBeside(drop.Piece)) is { IsFree: false } ? FairShares_SoundKey.enough : "");
            return;
        }
        CloseTurn();
        Hit();
        if (goesOnAtOnce && Node.FindAll<LoosePiece>(Among.Active).Any(static piece => piece.Place is null))
            ReopenTurn();
        if (await Lie(drop.Piece, drop.Place!))
            await End();
        else if (!goesOnAtOnce)
            ReopenTurn();
    }

    private async Task<bool> Lie(LoosePiece piece, DropPlace place)
    {
        SoundLoader.PlayFromKey(FairShares_SoundKey.d0262_04_smalldown);
        await Pause(LieSeconds);
        return await Receive(piece, place);
    }

    private async Task End()
    {
        tray?.ExFadeActive(false, TrayFades);
        await Close();
        if (!IsLastStage)
            clear.PlayOnce();
        await CompleteStage(FairShares_SoundKey.mn401_02_stageclear);
    }
}
