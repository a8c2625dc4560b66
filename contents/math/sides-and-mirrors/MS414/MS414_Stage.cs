namespace Tovana.Contents.Math.MS414;

/// <summary>Half a picture lies before a mirror that is covered. When the child has done its part, the cover goes, and the picture is whole.</summary>
public abstract class MS414_Stage : StageBase, IShowsOnCard
{
    /// <summary>Over how much of the table the pieces spread.</summary>
    public const float PiecesWidth = 1240;

    private const float SettleSeconds = 0.8f, UncoverSeconds = 1.2f;

    public SkeletonRenderer friend = null!;
    public Node board = null!, cover = null!;
    public LoosePiece[] pieces = [];
    public ParticleSystem clear = null!;

    /// <summary>The keys of what is said about the picture, of the task, and of what is said when it is whole.</summary>
    public string opening = "", task = "", ending = "";

    private float _rowY;

    Node? IShowsOnCard.OnCard => board;

    protected override bool CountsSlips => true;

    protected override Task Run()
    {
        _rowY = pieces[0].Node.LocalPosition.Y;
        foreach (var piece in pieces)
        {
            piece.Dropped += Judge;
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MS414_SoundKey.lm403_01_walking_crop);
        }
        TellAndAsk(Appear(), () => Say(opening), task);
        ShowHow();
        return Task.CompletedTask;
    }

    /// <summary>What comes while the picture is told of.</summary>
    protected virtual Task Appear() => Task.CompletedTask;

    protected abstract void Judge(Drop drop);

    protected bool LiesOnMirror(LoosePiece piece) => cover.ExGetSeenArea()?.Contains(piece.Node.ExGetSeenMiddle().AsVector2()) == true;

    /// <summary>Answers a piece that has found its place.</summary>
    /// <param name="sound">The key of what is heard.</param>
    protected void Praise(Node piece, string sound)
    {
        SoundLoader.StopNarration();
        Hit();
        SoundLoader.PlaySfxFromKey(sound);
        clear.PlayOnce(piece.Position);
    }

    /// <summary>More is missing: what is left spreads over the table, and the child can go on as soon as the last piece has settled.</summary>
    protected void Spread()
    {
        var left = pieces.Where(static piece => piece.Place is null).OrderBy(static piece => piece.Node.Position.X).ToArray();
        foreach (var (piece, at) in left.Zip(Arrange.Row(left.Length, PiecesWidth / left.Length)))
            piece.GlideTo(new(at.X, _rowY, 0));
        CloseFor(SettleSeconds).Forget();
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
        await Pause(SettleSeconds);
        SoundLoader.PlaySfxFromKey(MS414_SoundKey.mo510_04_butterfly02_02);
        cover.ExFadeActive(false, UncoverSeconds);
        await Pause(UncoverSeconds);
        friend.State.PlayOnce("clear");
        await Say(ending);
        if (!IsLastStage)
        {
            SoundLoader.PlaySfxFromKey(MS414_SoundKey.mn413_stageclear_03);
            clear.PlayOnce(board.Position);
            await Pause(2);
        }
        CompleteStage();
    }
}
