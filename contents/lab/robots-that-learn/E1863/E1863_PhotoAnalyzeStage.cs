namespace Tovana.Contents.Exp.E1863.Scripts;

/// <summary>The child brings the drone's photos to the robot, and hears in a report what it has found in them.</summary>
public sealed class E1863_PhotoAnalyzeStage : TeachStage, IShowsOnCard
{
    private const float BreathSeconds = 1, DanceSeconds = 2, PinSeconds = 0.35f;

    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector2 s_middle = new(0, -505);

    /// <summary>Looks on, and is glad.</summary>
    public SkeletonRenderer friend = null!;

    public TabReport PopupRoot = null!;
    public E1863_PortraitController portraitController = null!;

    /// <summary>How much of the fruit is ripe.</summary>
    public Pie AppleGrop = null!, PersimmonGrop = null!;

    /// <summary>Where the photos were taken. The first one shows the most ripe fruit.</summary>
    public IReadOnlyList<Node> MapGrop = [];

    Node? IShowsOnCard.OnCard => robot.Node;

    /// <summary>Before there is a photo, the robot only stands beside an empty board.</summary>
    bool IShowsOnCard.IsWorthShowing => StageResult!.correctCount.Value > 0;

    protected override bool GoesOn => true;

    protected override Task Begin()
    {
        BeginTask(E1863_SoundKey.kr_E1863_bi_01);
        return table.Deal(Visit);
    }

    protected override async Task Finish()
    {
        robot.Come(s_middle);
        await Pause(BreathSeconds);
        robot.Celebrate(s_middle, [friend]);
        Node.Effect(Particles.Clear, order: 100).PlayOnce();
        await Pause(DanceSeconds);
        await Say(E1863_SoundKey.kr_E1863_pam_01);
        await Pause(BreathSeconds);
        await PopupRoot.Read(Open, E1863_SoundKey.kr_E1863_bi_05, Visit);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var pin in MapGrop)
            pin.IsSwitchedOn = false;
    }

    private async Task Open(int page, bool isNew)
    {
        if (!isNew)
        {
            portraitController.HideAll();
            return;
        }
        await ((ePopupTap)page switch
        {
            ePopupTap.Apple => TellShare(AppleGrop, E1863_SoundKey.kr_E1863_pam_02, E1863_SoundKey.kr_E1863_own_01, E1863_SoundKey.kr_E1863_bi_02),
            ePopupTap.Persimmon => TellShare(PersimmonGrop, E1863_SoundKey.kr_E1863_pam_03, E1863_SoundKey.kr_E1863_own_02, E1863_SoundKey.kr_E1863_bi_03),
            _ => TellMap(),
        });
    }

    private async Task TellShare(Pie pie, string robotLine, string farmerLine, string bimoLine)
    {
        await Tell(ECharacterType.FarmFarm, robotLine);
        foreach (var part in pie.Parts)
            await pie.Serve(part, static _ => { }, Visit);
        await pie.Finish(Visit);
        await Tell(ECharacterType.Farmer, farmerLine);
        Tell(ECharacterType.Bimo, bimoLine).Forget();
    }

    private async Task TellMap()
    {
        await Tell(ECharacterType.Farmer, E1863_SoundKey.kr_E1863_own_03);
        await Tell(ECharacterType.FarmFarm, E1863_SoundKey.kr_E1863_pam_04);
        foreach (var pin in MapGrop)
        {
            pin.IsSwitchedOn = true;
            pin.PopUp();
            SoundLoader.PlaySfxFromKey(E1863_SoundKey.c0162_02_maptile_02);
            await Pause(PinSeconds);
        }
        await Tell(ECharacterType.FarmFarm, E1863_SoundKey.kr_E1863_pam_05);
        MapGrop[0].Pulse(1.3f, 1, 2);
        await Tell(ECharacterType.Bimo, E1863_SoundKey.kr_E1863_bi_04);
        await Tell(ECharacterType.Farmer, E1863_SoundKey.kr_E1863_own_04);
        Tell(ECharacterType.Bimo, E1863_SoundKey.kr_E1863_bi_05).Forget();
    }

    private Task Tell(ECharacterType who, string line)
    {
        portraitController.Show(who);
        return Say(line);
    }
}
