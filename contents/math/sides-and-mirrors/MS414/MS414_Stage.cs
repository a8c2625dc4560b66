namespace Tovana.Contents.Math.MS414;

/// <summary>Half a picture lies before a mirror that is covered. When the child has done its part, the cover goes, and the picture is whole.</summary>
public abstract class MS414_Stage : StageBase, IShowsOnCard
{
    private const float LayingSeconds = 0.5f, UncoverSeconds = 1.2f;

    public SkeletonRenderer friend = null!;
    public Node board = null!, cover = null!;
    public LoosePiece[] pieces = [];
    public ParticleSystem clear = null!;

    /// <summary>The keys of what is said about the picture, of the task, and of what is said when it is whole.</summary>
    public string opening = "", task = "", ending = "";

    Node? IShowsOnCard.OnCard => board;

    protected override bool CountsSlips => true;

    protected override Task Run()
    {
        foreach (var piece in pieces)
            piece.Dropped += Judge;
        TellAndAsk(opening, task);
        ShowHow();
        return Task.CompletedTask;
    }

    protected abstract void Judge(Drop drop);

    protected bool LiesOnMirror(LoosePiece piece) => cover.ExGetSeenArea()?.Contains(piece.Node.ExGetSeenMiddle().AsVector2()) == true;

    /// <summary>Answers a piece that has found its place.</summary>
    protected void Praise(Node piece)
    {
        SoundLoader.StopNarration();
        Hit();
        SoundLoader.PlaySfxFromKey(MS414_SoundKey.ld409_02_success_01);
        clear.PlayOnce(piece.Position);
    }

    /// <summary>Answers a piece that doesn't belong there, and says why.</summary>
    protected void Refuse(Drop drop, string reason) => Refuse(drop.Place is null && LiesOnMirror(drop.Piece) ? MS414_SoundKey.MirrorDoesIt : reason);

    protected void Refuse(string reason)
    {
        SoundLoader.PlaySfxFromKey(MS414_SoundKey.c0263_11_blockfail);
        MissAndHelp();
        SoundLoader.PlayFromKey(reason);
    }

    protected async Task Uncover()
    {
        CloseTurn();
        await Pause(LayingSeconds);
        SoundLoader.PlaySfxFromKey(MS414_SoundKey.mo510_04_butterfly02_02);
        cover.ExFadeActive(false, UncoverSeconds);
        await Pause(UncoverSeconds);
        friend.State.PlayOnce("clear");
        await Say(ending);
        SoundLoader.PlaySfxFromKey(MS414_SoundKey.mn413_stageclear_03);
        clear.PlayOnce(board.Position);
        await Pause(1);
        CompleteStage();
    }
}
