namespace Tovana.Modules.OpenWorld;

/// <summary>A garden in which each thing from the tray has its bed. It begins anew at each visit.</summary>
public abstract class PabboOpenWorldLecture : PlavoOpenWorldStage<PlacedThing>, IShowsOnCard
{
    private const float SecondsBeforeEnd = 1;

    private int _drops;
    private bool _isPraised;

    /// <summary>All beds.</summary>
    public List<PabboOpenWorldPlatform> Platforms { get; } = [];

    /// <summary>The key of what is said when all is planted.</summary>
    protected abstract string AllPlanted { get; }

    /// <summary>The key of what is said of a thing that was put beside all beds.</summary>
    protected virtual string BesideBeds => PlavoOpenWorldSoundKey.NeedsSoil;

    /// <summary>
    /// The key of what is said where something else lies in the beds or beside them, and the tray is empty: then it ends by itself. Without one the child goes on
    /// for as long as it likes.
    /// </summary>
    protected virtual string TrayIsEmpty => "";

    /// <summary>Whether all beds are full.</summary>
    protected bool IsFull => Platforms.TrueForAll(static bed => !bed.IsFree);

    /// <summary>Gray flowers and bare soil tell nothing.</summary>
    bool IShowsOnCard.IsWorthShowing => Platforms.Sum(static bed => bed.Pieces.Count) * 2 >= Platforms.Sum(static bed => bed.Room);

    protected sealed override bool IsEnough => IsFull;

    protected sealed override bool IsKept => false;

    protected sealed override bool CountsSlips => true;

    protected sealed override bool GlidesCalmly => true;

    protected sealed override string[] Prompts => [Intro];

    /// <summary>Whoever has only carried friends about has nothing to show yet.</summary>
    protected sealed override bool IsAllowComplete() => Platforms.Exists(static bed => bed.Pieces.Count > 0);

    /// <summary>In a bed for others the child hears whose that is. Beside all beds nothing can grow.</summary>
    protected sealed override void OnRefused(Drop drop)
    {
        SoundLoader.PlaySfxFromKey(PlavoOpenWorldSoundKey.Wrong);
        MissAndHelp();
        SoundLoader.PlayFromKeyIfNonePlaying(drop.Place switch
        {
            // Nobody is asked for a better place when there is no time for it.
            _ when EndsNow => TrayIsEmpty,
            PabboOpenWorldPlatform when drop.Piece is PabboOpenWorldPlatformItem { look.Length: > 0 } item => item.look,
            PabboOpenWorldPlatform bed => bed.ownerKey,
            _ => BesideBeds,
        });
    }

    protected sealed override void OnPlaceObject(PlavoPlacementObject thing, bool isNew)
    {
        if (!IsFull || _isPraised || EndsNow)
            return;
        _isPraised = true;
        Praise().Forget();
    }

    /// <summary>Whoever has put down anything from the tray may go.</summary>
    protected sealed override void OnLetGo(PlavoPlacementObject thing)
    {
        if (thing is not PabboOpenWorldPlatformItem)
            return;
        OfferEnd();
        _drops++;
        if (EndsNow)
            Finish().Forget();
    }

    protected sealed override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await Remind(IsFull ? PlavoOpenWorldSoundKey.kr_mn452_na_01_b : Intro, token);
        await ShowNextMove(token);
    }

    protected sealed override IEnumerable<PlavoPlacementObject> LiesWrong() =>
        // Of those that lie on each other the last one is on top.
        Game.Scenes.FindAll<PabboOpenWorldPlatformItem>().Reverse().Where(item => item is { IsLoose: true, Enabled: true } && BedFor(item.platformCorrectIndex) is not null)
            .OrderBy(static item => (int)item.Node.Position.Y);

    protected sealed override Vector3? BestPlaceFor(int objectType) => BedFor(objectType)?.NextSpot;

    /// <summary>Something whose bed can be seen.</summary>
    protected sealed override PlavoObjectSample Choose(PlavoObjectSample[] samples) =>
        samples.MinBy(sample => BedFor(sample.Next!.ObjectType) is { } bed ? FromCamera(bed) : float.MaxValue)!;

    /// <summary>The child sees what it has done, and how to go when it has played enough.</summary>
    private async Task Praise()
    {
        await Pause(SecondsBeforeEnd);
        if (!IsOver)
            await Say(AllPlanted);
        if (!IsOver)
            await Task.WhenAll(Say(PlavoOpenWorldSoundKey.kr_mn452_na_01_b), ShowNextMove(Visit));
    }

    /// <summary>Whoever meanwhile puts something back into the tray, or carries on what lies wrong, isn't done yet.</summary>
    private async Task Finish()
    {
        var drops = _drops;
        if (IsFull)
            CloseTurn();
        await Pause(SecondsBeforeEnd);
        if (drops != _drops || !EndsNow)
            return;
        CloseTurn();
        if (IsFull)
            await Say(AllPlanted);
        else if (SoundLoader.IsSaying(TrayIsEmpty))
            await SoundLoader.Quiet(Visit);
        else
            await Say(TrayIsEmpty);
        End();
    }

    private bool EndsNow => TrayIsEmpty.Length > 0 && Tray.IsEmpty && !IsOver;

    private PabboOpenWorldPlatform? BedFor(int objectType) => Platforms.Where(bed => bed.platformConnrectIndex == objectType && bed.IsFree).MinBy(FromCamera);

    private float FromCamera(PabboOpenWorldPlatform bed) => MathF.Abs(bed.Node.Position.X - Game.Screen.MainCamera!.Node.Position.X);
}
