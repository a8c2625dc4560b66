namespace Tovana.Contents.Math.MS402;

/// <summary>Vezez thinks of a toy, and tells where in the wall it is.</summary>
public abstract class TileStage : AskingStage, IKnowsNextMoves
{
    private const float JumpSeconds = 0.6f, ToyInHand = 120, HopSeconds = 2, Hop = 50, Calling = 1.2f, BounceSeconds = 0.7f;

    public SkeletonRenderer vezez = null!;

    public Tile[] tiles = [];

    /// <summary>The toy that he thinks of.</summary>
    public Node thought = null!;

    public Picture toy = null!;

    /// <summary>The keys of what is said before the first question, and when he has his toy.</summary>
    public string[] opening = [];

    public string thanks = "";

    /// <summary>The last stage does without.</summary>
    public ParticleSystem? clearEffect;

    private Search? _search;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract && _search is { } search ? [new Move.Tap(search.Wanted.Node)] : [];

    /// <summary>The tile from which one looks for the toy, and not that behind which it is.</summary>
    protected override Task ShowWay(CancellationToken token) => _search is { } search ? new ScaleGuide([search.Clue.Node], Calling).Start(token) : base.ShowWay(token);

    protected override bool KeepsMistakes => false;

    protected override float SecondsAfterMistake => 0;

    protected override async Task Run()
    {
        await Pause(0.5f);
        if (opening.Length > 0)
            await Say(opening[0]);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MS402_SoundKey.mo618_up_4);
        PopUp(thought);
        foreach (var line in opening.Skip(1))
            await Say(line);
        await Pause(1);
        await TakeBack(await FindToy());
        CompleteStage();
    }

    protected override void OnCreate()
    {
        thought.IsSwitchedOn = false;
        foreach (var tile in tiles)
        {
            tile.behind?.IsSwitchedOn = false;
            WhenTapped(tile.Node, () => Judge(tile));
        }
    }

    /// <summary>The child looks for the toy; ends with the tile behind which it is.</summary>
    protected abstract Task<Tile> FindToy();

    /// <summary>Asks for a tile, and ends when it is open.</summary>
    protected async Task Find(Search search)
    {
        // Help comes after as many mistakes as with the tile before.
        shareData?.MindSet?.Reset();
        task = search.Question;
        search.Clue.Node.Pulse(Calling, 1, 2);
        _search = search;
        GiveTask(task);
        await Wait.While(() => _search is not null, Visit);
        vezez.State.PlayOnce("clear");
        await Pause(1);
    }

    private void Judge(Tile tile)
    {
        var search = _search!;
        if (tile == search.Wanted)
        {
            CloseTurn();
            Hit();
            _search = null;
            SoundLoader.PlaySfxFromKey(MS402_SoundKey.ld409_02_success_01);
            SoundLoader.PlayFromKey(MS402_SoundKey.kr_m_pc_06_3);
            tile.Open();
            tile.Node.Pulse(Calling, BounceSeconds);
            return;
        }
        if (tile.hasPicture)
            tile.Node.Pulse(Calling, BounceSeconds);
        else
            tile.Node.SayNo();
        SoundLoader.PlaySfxFromKey(tile.hasPicture ? MS402_SoundKey.mo503_03_touch : MS402_SoundKey.mm501_wrongtouch_3);
        vezez.State.PlayOnce("wrong");
        MissAndReply(tile.hasPicture ? MS402_SoundKey.NoPicture : search.ReplyTo(tile)).Forget();
        (NeedsHelp ? search.Wanted : search.Clue).Node.Pulse(Calling, 1, 2);
    }

    /// <summary>The toy hops for joy, and jumps out of the wall into his hand.</summary>
    private async Task TakeBack(Tile tile)
    {
        var hidden = tile.behind!;
        SoundLoader.PlaySfxFromKey(MS402_SoundKey.mn442_12_pop);
        thought.ExFadeActive(false, 0.3f);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MS402_SoundKey.mn407_04_dragsuccess);
        hidden.JumpTo(hidden.Position, Hop, HopSeconds, hops: 3);
        await Pause(HopSeconds);
        // It flies past all tiles.
        hidden.Find<SpriteRenderer>()!.SortingOrder += 10;
        hidden.JumpTo(vezez.Bone("hand").Position, 160, JumpSeconds);
        SoundLoader.PlaySfxFromKey(MS402_SoundKey.mo402_07_clap_02);
        var thanked = Say(thanks);
        await Pause(JumpSeconds);
        hidden.IsSwitchedOn = false;
        vezez.Hold(toy, ToyInHand);
        vezez.State.Set(0, "clear", loop: true);
        await Pause(1);
        if (clearEffect is not null)
        {
            clearEffect.PlayOnce(vezez.Node.Position + new Vector3(0, 300, 0));
            SoundLoader.PlaySfxFromKey(MS402_SoundKey.mn415_clear_4);
            await Pause(3);
        }
        await thanked;
    }
}
