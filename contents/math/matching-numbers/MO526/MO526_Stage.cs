namespace Tovana.Contents.Math.MO526.Scripts;

/// <summary>The child hangs each card on the line with its number, until the basket is empty.</summary>
public sealed class MO526_Stage : StageBase
{
    private const float Below = 420, ShakeSeconds = 0.5f, PraiseSeconds = 1, SunSeconds = 3;

    public MO526_Line[] lines = [];
    public MO526_MoveSlot[] dragObject = [];
    public Node basket = null!;
    public SkeletonRenderer friend = null!;

    protected override bool KeepsMistakes => false;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var card in dragObject)
        {
            card.KeepHome();
            card.StaysWhenWrong = true;
            card.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO526_SoundKey.mo404_01_pickup);
            card.Dropped += drop => Judge(card, drop);
        }
        if (IsFirstStage)
        {
            await Pause(1);
            await Say(MO526_SoundKey.kr_mo526_na3_01);
        }
        SoundLoader.PlaySfxFromKey(MO526_SoundKey.slide);
        basket.MoveBy(new(0, Below), 1).Ease(Ease.OutBack);
        GiveTask(IsFirstStage ? MO526_SoundKey.kr_mo526_na3_02 : MO526_SoundKey.Next, [.. lines.Select(static line => line.sign)]);
    }

    protected override void OnCreate() => basket.LocalPosition += new Vector3(0, -Below, 0);

    private void Judge(MO526_MoveSlot card, Drop drop)
    {
        if (drop.IsRight)
        {
            Hang(card, (MO526_Line)drop.Place!).Forget();
            return;
        }
        SendBack(card, drop.Place is not null).Forget();
    }

    /// <summary>It doesn't stay on a wrong line. The next one can be taken when it is back.</summary>
    private async Task SendBack(MO526_MoveSlot card, bool isOnLine)
    {
        var needsHelp = Miss();
        CloseTurn();
        if (isOnLine)
        {
            SoundLoader.PlaySfxFromKey(MO526_SoundKey.c0261_09_vibration_02);
            friend.State.PlayOnce("wrong");
            card.Node.PunchTurn(14, ShakeSeconds);
            SoundLoader.PlayFromKeyIfNonePlaying(Together(card));
            await Pause(ShakeSeconds);
        }
        SoundLoader.PlaySfxFromKey(MO526_SoundKey.mo523_02_back_02_01);
        await card.GoHome();
        ReopenTurn();
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    private static string Together(MO526_MoveSlot card) => $"{card.red} + {card.blue} = {card.Sum}";

    private Task TellSum(MO526_MoveSlot card, MO526_Line line) => Task.WhenAll(Explain(Together(card), card.Node, line.sign), Swing(card));

    private async Task Swing(MO526_MoveSlot card)
    {
        // It hangs there then.
        await Pause(0.3f);
        Burst(card.Node);
        card.Node.PunchTurn(8, 1);
    }

    private async Task Hang(MO526_MoveSlot card, MO526_Line line)
    {
        Interact!.CanInteract = false;
        Hit();
        card.BeGlad(Visit).Forget();
        SoundLoader.PlaySfxFromKey(MO526_SoundKey.d0262_04_smalldown);
        SoundLoader.PlaySfxFromKey(MO526_SoundKey.mn621_dice);
        friend.State.PlayOnce("correct");
        if (dragObject.Any(static card => card.Place is null))
        {
            await GoOn(async () =>
            {
                await TellSum(card, line);
                // A friend who has just said it leaves the praise to the narrator.
                if (friend.Call(Cry.Thanks) == 0)
                    SoundLoader.PlayFromKeyIfNonePlaying(Game.Random.Pick(MO526_SoundKey.Praise));
                // Whoever errs meanwhile hears why, and no praise.
                await SoundLoader.Quiet(Visit);
            });
            return;
        }
        await TellSum(card, line);
        friend.State.Set(0, "dance", loop: true);
        foreach (var one in dragObject)
            one.Node.PunchTurn(10, 6, 16);
        var praised = Say(Index % 2 == 0 ? MO526_SoundKey.kr_good_02_2 : MO526_SoundKey.kr_good_01_2);
        if (!IsLastStage)
        {
            await Pause(PraiseSeconds);
            Node.Effect(Particles.Clear, order: 100).PlayOnce();
            await RingOut(MO526_SoundKey.mn401_02_stageclear, SunSeconds);
        }
        await praised;
        CompleteStage();
    }
}
