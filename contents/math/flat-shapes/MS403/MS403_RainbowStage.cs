namespace Tovana.Contents.Math.MS403;

/// <summary>The child paints two curved lines, and brings them to the rainbow that lacks them.</summary>
public sealed class MS403_RainbowStage : StageBase
{
    private const float FadeSeconds = 0.8f;

    public List<MS403_PaintLine> paintLines = [];
    public List<SkeletonRenderer> friends = [];
    public DropPlace rainbow = null!;

    protected override bool CountsSlips => true;

    /// <summary>A line that was let go beside the rainbow brings help, and is forgotten.</summary>
    protected override bool KeepsMistakes => false;

    protected override Task Run()
    {
        friends[0].State.PlayOnce("wrong");
        TellAndAsk(MS403_SoundKey.kr_ms403_pong_01, MS403_SoundKey.kr_ms403_na3_10);
        ShowHow();
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        rainbow.Node.IsSwitchedOn = false;
        foreach (var line in paintLines)
        {
            line.OnFinishPaintEvent += _ => Finish(line).Forget();
            // Also for whoever takes the straight way to its end.
            line.OnEndPaintEvent += static _ => SoundLoader.PlayFromKeyIfNonePlaying(MS403_SoundKey.AlongBend);
            // There is nowhere to bring it before both are painted.
            line.Piece.Enabled = false;
            line.Piece.Dropped += drop =>
            {
                if (drop.IsRight)
                    Fill(line).Forget();
                else
                    MissAndHelp();
            };
        }
    }

    private async Task Finish(MS403_PaintLine line)
    {
        Hit();
        CloseTurn();
        Burst(line.Piece.Node);
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.c0262_07_bigdown);
        await Clap();
        if (!paintLines.TrueForAll(static line => line.IsFinished))
        {
            ReopenTurn();
            return;
        }
        rainbow.Node.IsSwitchedOn = true;
        paintLines.ForEach(static line => line.Piece.Enabled = true);
        GiveTask(MS403_SoundKey.kr_ms403_na3_11);
        ShowHow();
    }

    private async Task Fill(MS403_PaintLine line)
    {
        Hit();
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.C0562_pop_up_object_2);
        Burst(rainbow.Node);
        line.Piece.Node.ExFadeActive(false, FadeSeconds);
        line.Stripe.IsSwitchedOn = true;
        if (rainbow.IsFree)
        {
            await GoOn(Clap);
            return;
        }
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.mo402_07_clap_02);
        friends.ForEach(static friend => friend.State.Set(0, "clap", loop: true));
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.C0562_outro_4);
        await Say(MS403_SoundKey.kr_ms403_pong_02);
        CompleteStage();
    }

    private Task Clap()
    {
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.mo402_07_clap_02);
        friends.ForEach(static friend => friend.State.PlayOnce("clap"));
        return Pause(1.2f);
    }
}
