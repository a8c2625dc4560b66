namespace Tovana.Contents.Exp.E0563;

/// <summary>The friends want to see a film and to hear music. The child brings the two apps for that into the computer.</summary>
public sealed class E0563_Interactive2 : StageBase
{
    private const float SecondsToWords = 1, FilmSeconds = 4, GlideSeconds = 0.5f, Away = 1000;

    /// <summary>The apps beside the computer, and which is which.</summary>
    public IReadOnlyDictionary<LoosePiece, IconType> DragItem = new Dictionary<LoosePiece, IconType>();

    /// <summary>Each takes any app, since one learns by trying.</summary>
    public IReadOnlyList<DropPlace> SlotItem = [];

    /// <summary>Starts what the two apps can do.</summary>
    public Node ButtonRoot = null!;
    public FilmButtons buttons = null!;

    /// <summary>The board on which the apps lie, and the computer beside it.</summary>
    public Node LeftIconRoot = null!, ComputerRoot = null!;

    /// <summary>The places for apps, and the film that plays instead of them.</summary>
    public Node desktop = null!, film = null!;
    public IReadOnlyList<SkeletonRenderer> dancers = [];
    public ParticleSystem ClearEffect = null!, notes = null!;

    public E0563_Interactive2() => noReactionGuideInterval = Hesitation.Short;

    /// <summary>What was brought can be taken out again.</summary>
    protected override bool IsBegun => IsIn(IconType.Movie) || IsIn(IconType.Music);

    protected override bool RepeatsExample => true;

    private bool HasAll => IsIn(IconType.Movie) && IsIn(IconType.Music);

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E0563_SoundKey.BGM001);
        foreach (var slot in SlotItem)
            slot.Wants = IsNeeded;
        foreach (var app in DragItem.Keys)
        {
            app.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E0563_SoundKey.c0262_01_waterpop);
            app.Slipped += static _ => SoundLoader.PlaySfxFromKey(E0563_SoundKey.c0162_07_down_02);
            app.Dropped += drop => Judge(drop).Forget();
        }
        GiveTask(E0563_SoundKey.BringTheApps);
        // The first one is an example.
        ShowHow();
        do
            await Wait.Until(() => HasAll, Visit);
        while (!await OfferStart());
        await PlayFilm();
        CompleteStage();
    }

    private bool IsNeeded(LoosePiece app) => DragItem[app] is IconType.Movie or IconType.Music;

    private bool IsIn(IconType wanted) => DragItem.Any(app => app.Value == wanted && app.Key.Place is not null);

    private async Task Judge(Drop drop)
    {
        SoundLoader.PlaySfxFromKey(E0563_SoundKey.c0362_08_join);
        if (ButtonRoot.IsSwitchedOn)
            return;
        var app = DragItem[drop.Piece];
        if (app is IconType.Movie or IconType.Music)
        {
            Hit();
            if (!HasAll)
                await Reply(() => Say(app == IconType.Movie ? E0563_SoundKey.MovieIsIn : E0563_SoundKey.MusicIsIn));
            return;
        }
        // That is no mistake: it may stay, but it is of no use here.
        await GoOn(() => Say(app switch
        {
            IconType.Bimo => E0563_SoundKey.IsBimo,
            IconType.Message => E0563_SoundKey.IsMessage,
            _ => E0563_SoundKey.IsCamera,
        }));
    }

    /// <summary>The button is there as long as both apps are in. False when the child has taken one out again.</summary>
    private async Task<bool> OfferStart()
    {
        CloseTurn();
        ButtonRoot.IsSwitchedOn = true;
        ButtonRoot.PopUp();
        SoundLoader.PlaySfxFromKey(E0563_SoundKey.c0162_02_maptile_02);
        SoundLoader.PlayFromKey(E0563_SoundKey.BothAreIn);
        using var untilOut = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        var press = buttons.Press(E0563_SoundKey.BothAreIn, untilOut.Token, ButtonRoot);
        var takenOut = Wait.While(() => HasAll, untilOut.Token);
        await Task.WhenAny(press, takenOut);
        var isPressed = press.IsCompletedSuccessfully;
        untilOut.Cancel();
        press.Forget();
        takenOut.Forget();
        ButtonRoot.IsSwitchedOn = false;
        Visit.ThrowIfCancellationRequested();
        if (isPressed)
            return true;
        SoundLoader.StopNarration();
        OpenTurn(E0563_SoundKey.BringTheApps);
        return false;
    }

    private async Task PlayFilm()
    {
        foreach (var app in DragItem.Keys.Where(static app => app.Place is not null))
            app.Node.IsSwitchedOn = false;
        // The film has the middle for itself.
        foreach (var left in DragItem.Keys.Where(static app => app.Place is null).Select(static app => app.Node).Append(LeftIconRoot))
            left.MoveBy(new(-Away, 0), GlideSeconds);
        ComputerRoot.MoveLocalXTo(0, GlideSeconds);
        (desktop.IsSwitchedOn, film.IsSwitchedOn) = (false, true);
        await Pause(GlideSeconds);
        SoundLoader.PlaySfxFromKey(E0563_SoundKey.mn509_01_clear);
        ClearEffect.PlayOnce();
        notes.PlayOnce(seconds: SecondsToWords + FilmSeconds);
        foreach (var dancer in dancers)
            dancer.State.Set(0, "dance", loop: true);
        await Pause(SecondsToWords);
        await Task.WhenAll(Say(E0563_SoundKey.kr_E0563_bi_04), Pause(FilmSeconds));
        SoundLoader.StopBGM();
    }
}
