namespace Tovana.Contents.Exp.E1063;

/// <summary>The child sails on, and each piece that the ship swallows is counted.</summary>
public sealed class E1063_MoveStage : SailingStage, IShowsOnCard
{
    private const float LeaveBy = 9000, FadeSeconds = 0.5f, FillSeconds = 3, CoverSeconds = 1.1f, BreathSeconds = 1;

    /// <summary>So far from the next piece the child has sailed the wrong way.</summary>
    private const float OutOfReach = 1500;

    /// <summary>Hardly any speed is left, as a share of the highest.</summary>
    private const float AtRest = 0.05f;

    private bool _isShownWay;

    public E1063_TrashViewUI trashViewUI = null!;

    Node IShowsOnCard.OnCard => Ship.Node;

    /// <summary>Before arrows and counter lie over the sea.</summary>
    bool IShowsOnCard.IsWorthShowing => !trashViewUI.Node.IsSwitchedOn;

    /// <summary>It is counted when it lies in the belly.</summary>
    protected override float SlideSeconds => 3;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1063_SoundKey.BGM003);
        await Pause(FadeSeconds);
        ShowPedals(true);
        trashViewUI.Node.IsSwitchedOn = true;
        var told = TellOnTheWay((1, E1063_SoundKey.kr_E1063_bi_04), (3, E1063_SoundKey.kr_E1063_pong_01), (6, E1063_SoundKey.kr_E1063_bi_05), (9, E1063_SoundKey.kr_E1063_cl_01), (12, E1063_SoundKey.kr_E1063_bi_06));
        await SetOff(E1063_SoundKey.kr_E1063_bi_10);
        await told;
        await Pause(FillSeconds);
        await ((FennikExpShareData)shareData!).fader.FadeInOut(CoverSeconds, () => trashViewUI.Node.IsSwitchedOn = false).Finished(Visit);
        var seconds = SoundLoader.PlaySfxFromKey(E1063_SoundKey.c0361_03_shipmove04);
        drive.car.StopAt(drive.car.X + LeaveBy);
        await Pause(seconds);
        Node.Effect(Particles.Clear).PlayOnce(Ship.Node.Position + new Vector3(0, 400, 0));
        SoundLoader.PlaySfxFromKey(E1063_SoundKey.mn509_01_clear);
        await Pause(BreathSeconds);
        await Say(E1063_SoundKey.kr_E1063_bi_07);
        await Pause(BreathSeconds);
        SoundLoader.StopBGM(FadeSeconds);
        CompleteStage();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var isFar = trashAniItem.Where(static piece => !piece.IsTaken).Select(piece => piece.Node.Position.X - Ship.Node.Position.X).DefaultIfEmpty().Min() > OutOfReach;
        // The ship comes to rest first: it may still bounce off the buoy.
        var canShow = drive.car is { IsFree: true, Share: > -AtRest and < AtRest } && Interact is { CanInteractAndNotInteracting: true };
        if (isFar && !_isShownWay && canShow)
            ShowStep();
        _isShownWay = isFar && (_isShownWay || canShow);
    }

    protected override void Count(int pieces)
    {
        SoundLoader.PlaySfxFromKey(E1063_SoundKey.c0162_02_maptile_02);
        trashViewUI.IconView(trashAniItem[pieces - 1].Look);
    }

    protected override Task Arrive()
    {
        Hit();
        Settle().Forget();
        return Task.CompletedTask;
    }

    /// <summary>One piece after the other finds its place in the whale.</summary>
    private async Task Settle()
    {
        foreach (var piece in trashAniItem)
        {
            piece.Hop();
            await Pause(1);
        }
    }
}
