namespace Tovana.Contents.Logic.LR606;

/// <summary>In the first window something gets what belongs to it. The child finds the same for what is in the second one.</summary>
public sealed class LR606_Stage : PartnerStage
{
    private const float PulseSeconds = 0.5f, JumpSeconds = 0.8f, LookSeconds = 1.5f, WaySeconds = 0.5f, LieSeconds = 0.2f, EndSeconds = 1.25f;

    public CurtainWindow firstWindow = null!, secondWindow = null!;

    /// <summary>What is in the windows.</summary>
    public LR606_Partner first = null!, second = null!;

    /// <summary>What belongs to the first one.</summary>
    public SpriteRenderer example = null!;

    /// <summary>What is left of that, and reminds of it; null where one sees it all the same.</summary>
    public Picture? remains;

    /// <summary>How far things turn on their way: whoever cuts puts the blade down first.</summary>
    public float turn;

    /// <summary>What is said of the first two.</summary>
    public string told = "";

    protected override PartnerSounds Sounds { get; } =
        new(LR606_SoundKey.ld401_03_fail, LR606_SoundKey.ld409_03_success_02, LR606_SoundKey.mn401_02_stageclear, Choice: LR606_SoundKey.card);

    private LR606_ShareData Street => (LR606_ShareData)shareData!;

    protected override (float Pictures, float Tray) StaySeconds => (1, 1);

    protected override bool AsksLast => true;

    /// <summary>Hand and voice ask for a tap.</summary>
    protected override IEnumerable<Move> NextMoves() =>
        Interact is { CanInteractAndNotInteracting: true } ? Missing.Where(static answer => answer.IsActive).Select(static answer => new Move.Tap(answer)) : [];

    protected override async Task ShowPair()
    {
        var hello = Task.CompletedTask;
        if (IsFirstStage)
        {
            hello = Say(LR606_SoundKey.hello);
            await Pause(LookSeconds);
            await Street.BGChange(WaySeconds, 1);
            Street.IntroRoot.IsSwitchedOn = false;
        }
        await Open(firstWindow);
        await hello;
        var said = Say(told);
        example.Node.Pulse(1.2f);
        SoundLoader.PlaySfxFromKey(LR606_SoundKey.mn407_10_click);
        await Pause(PulseSeconds + LieSeconds);
        var place = example.Node.Position;
        await Give(example.Node, first);
        if (remains is not null)
            ComeBack(remains, place);
        await said;
    }

    protected override Task Come()
    {
        Open(secondWindow).Forget();
        return Task.CompletedTask;
    }

    /// <summary>It comes to the sill, and rests there for a moment.</summary>
    protected override async Task Bring(Node choice)
    {
        // A card that was carried to the window would hide what happens there.
        if (IsCarried(choice))
            choice.ExFadeActive(false, LieSeconds);
        else
            Swell(choice).Forget();
        await partner.Node.PopUp(PulseSeconds).Finished(Visit);
        await Pause(LieSeconds);
    }

    protected override void Enter(Node choice) => choice.PopUp(PulseSeconds);

    protected override void Sigh() => second.Refuse();

    protected override Task Join() => Give(partner.Node, second);

    protected override async Task Leave()
    {
        if (IsLastStage)
            SoundLoader.PlaySfxFromKey(Sounds.Clear);
        await Pause(EndSeconds);
        if (!IsLastStage)
            return;
        Street.EndRoot.IsSwitchedOn = true;
        await Street.BGChange(WaySeconds, Index + 2);
        await Task.WhenAll([Say(LR606_SoundKey.bye), Pause(EndSeconds), .. Street.EndRoot.FindAll<CurtainWindow>().Select(Open)]);
    }

    private void ComeBack(Picture look, Vector3 place)
    {
        example.Sprite = new Sprite(look) { PixelsPerUnit = example.Sprite!.PixelsPerUnit * look.Size.Y / example.Sprite.Picture!.Size.Y };
        (example.Node.Position, example.Node.LocalAngles, example.Node.IsSwitchedOn) = (place, default, true);
        example.Node.ScaleTo(1, PulseSeconds).Ease(Ease.OutBack);
    }

    private static Task Open(CurtainWindow window)
    {
        SoundLoader.PlaySfxFromKey(LR606_SoundKey.lr606_01_curtain);
        return window.Open();
    }

    private async Task Give(Node thing, LR606_Partner to)
    {
        SoundLoader.PlaySfxFromKey(LR606_SoundKey.lr606_08_inthebasket);
        thing.ScaleTo(to.fit, JumpSeconds).Ease(Ease.InQuad);
        thing.TurnTo(new(0, 0, turn), JumpSeconds);
        await thing.JumpTo(to.Node.Position + new Vector3(to.goal, 0), to.hop, JumpSeconds).Finished(Visit);
        thing.IsSwitchedOn = false;
        await to.Take();
    }
}
