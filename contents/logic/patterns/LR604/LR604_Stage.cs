namespace Tovana.Contents.Logic.LR604;

/// <summary>Night falls. Somebody goes home to sleep; somebody else is tired, too, and has to be shown home.</summary>
public sealed class LR604_Stage : PartnerStage, IShowsOnCard
{
    Node IShowsOnCard.OnCard => DownCharacter.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => [questionMark.Node, HomeObjectRoot, UpCharacter.Node];

    bool IShowsOnCard.IsWorthShowing => questionMark.Node.IsActive && questionMark.Node.LocalScale.X > 0.5f;

    private const float WaitSeconds = 0.5f, PopSeconds = 0.7f, DuskSeconds = 3;

    /// <summary>Who shows how, and its home.</summary>
    public LR604_CharacterAniGrop UpCharacter = null!;
    public Node HomeObjectRoot = null!;

    /// <summary>Whether that home has always been there: a tree doesn't come out of the ground.</summary>
    public bool isThere;

    /// <summary>Who doesn't know where to go.</summary>
    public LR604_CharacterAniGrop DownCharacter = null!;

    /// <summary>Gets dark at the first home, and stays so.</summary>
    public Panorama land = null!;

    /// <summary>What is said while the first one goes home.</summary>
    public string told = "";

    protected override PartnerSounds Sounds { get; } =
        new(LR604_SoundKey.c0263_11_blockfail, LR604_SoundKey.ld409_03_success_02);

    protected override (float Pictures, float Tray) StaySeconds => (1, 1);

    protected override void OnCreate()
    {
        base.OnCreate();
        HomeObjectRoot.IsSwitchedOn = isThere;
        DownCharacter.Node.LocalScale = default;
    }

    protected override async Task ShowPair()
    {
        if (IsFirstStage)
            await Pause(WaitSeconds);
        Tween.Between(land.Dusk, 1, DuskSeconds, now => land.Dusk = now).On(Node);
        await UpCharacter.Wake();
        var said = Say(told);
        UpCharacter.StopTalking();
        if (!isThere)
            await Drop(HomeObjectRoot);
        await UpCharacter.CharacterHomeMove();
        UpCharacter.Snore();
        await said;
    }

    private async Task Drop(Node home)
    {
        SoundLoader.PlaySfxFromKey(LR604_SoundKey.mn509_02_objectdrop);
        home.PopUp(PopSeconds);
        await Pause(PopSeconds);
    }

    protected override async Task Come()
    {
        await DownCharacter.Node.PopUp(0.5f).Finished(Visit);
        await DownCharacter.Wake();
        SoundLoader.PlaySfxFromKey(LR604_SoundKey.question);
    }

    protected override void Sigh() => DownCharacter.Yawn().Forget();

    protected override Task Bring(Node choice)
    {
        Swell(choice).Forget();
        return Pause(WaitSeconds);
    }

    protected override async Task Join()
    {
        DownCharacter.StopTalking();
        await Drop(partner.Node);
        await DownCharacter.CharacterHomeMove();
        await Pause(1);
        UpCharacter.Hush();
    }
}
