namespace Tovana.Modules.OpenWorld;

/// <summary>A garden in which each thing from the tray has its bed. It begins anew at each visit.</summary>
public abstract class PabboOpenWorldLecture : PlavoOpenWorldStage<PlacedThing>, IShowsOnCard
{
    private const float SecondsBeforeEnd = 1;

    /// <summary>All beds.</summary>
    public List<PabboOpenWorldPlatform> Platforms { get; } = [];

    /// <summary>The key of what is said when all is planted.</summary>
    protected abstract string AllPlanted { get; }

    /// <summary>The key of what is said of a thing that was put beside all beds.</summary>
    protected virtual string BesideBeds => PlavoOpenWorldSoundKey.NeedsSoil;

    /// <summary>Whether it ends by itself then. Else the child goes on for as long as it likes.</summary>
    protected virtual bool EndsWhenFull => false;

    /// <summary>Whether all beds are full.</summary>
    protected bool IsFull => Platforms.TrueForAll(static bed => !bed.IsFree);

    /// <summary>Gray flowers and bare soil tell nothing.</summary>
    bool IShowsOnCard.IsWorthShowing => Platforms.Sum(static bed => bed.Pieces.Count) * 2 >= Platforms.Sum(static bed => bed.Room);

    protected sealed override bool IsEnough => IsFull;

    protected sealed override bool IsKept => false;

    protected sealed override bool CountsSlips => true;

    protected sealed override string[] Prompts => [Intro];

    /// <summary>Whoever has only carried friends about has nothing to show yet.</summary>
    protected sealed override bool IsAllowComplete() => Platforms.Exists(static bed => bed.Pieces.Count > 0);

    /// <summary>In a bed for others the child hears whose that is, and in a full one that it's in bloom. Beside all beds nothing can grow.</summary>
    protected sealed override void OnRefused(Drop drop)
    {
        SoundLoader.PlaySfxFromKey(PlavoOpenWorldSoundKey.Wrong);
        MissAndHelp();
        SoundLoader.PlayFromKeyIfNonePlaying(drop.Place switch
        {
            PabboOpenWorldPlatform { IsFree: false } full when full.Takes!(drop.Piece) => PlavoOpenWorldSoundKey.InBloom,
            PabboOpenWorldPlatform when drop.Piece is PabboOpenWorldPlatformItem { look.Length: > 0 } item => item.look,
            PabboOpenWorldPlatform bed => bed.ownerKey,
            _ => BesideBeds,
        });
    }

    protected sealed override void OnPlaceObject(PlavoPlacementObject thing, bool isNew)
    {
        if (isNew && IsFull)
            (EndsWhenFull ? Finish() : Praise()).Forget();
    }

    protected sealed override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await Remind(IsFull ? PlavoOpenWorldSoundKey.kr_mn452_na_01_b : Intro, token);
        await ShowNextMove(token);
    }

    protected sealed override Vector3? BestPlaceFor(int objectType) => BedFor(objectType)?.NextSpot;

    /// <summary>Something whose bed can be seen.</summary>
    protected sealed override PlavoObjectSample Choose(PlavoObjectSample[] samples) =>
        samples.MinBy(sample => BedFor(sample.Next!.ObjectType) is { } bed ? FromCamera(bed) : float.MaxValue)!;

    /// <summary>The child sees what it has done, and how to go when it has played enough.</summary>
    private async Task Praise()
    {
        await SayAllPlanted();
        if (Tray.IsEmpty)
            Tray.Node.IsSwitchedOn = false;
        if (!IsOver)
            await Task.WhenAll(Say(PlavoOpenWorldSoundKey.kr_mn452_na_01_b), ShowNextMove(Visit));
    }

    private async Task Finish()
    {
        CloseTurn();
        await SayAllPlanted();
        End();
    }

    private async Task SayAllPlanted()
    {
        await Pause(SecondsBeforeEnd);
        if (!IsOver)
            await Say(AllPlanted);
    }

    private PabboOpenWorldPlatform? BedFor(int objectType) => Platforms.Where(bed => bed.platformConnrectIndex == objectType && bed.IsFree).MinBy(FromCamera);

    private float FromCamera(PabboOpenWorldPlatform bed) => MathF.Abs(bed.Node.Position.X - Game.Screen.MainCamera!.Node.Position.X);
}
