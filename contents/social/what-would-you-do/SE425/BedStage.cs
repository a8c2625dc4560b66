namespace Tovana.Contents.Social.SE425.Scripts;

/// <summary>Bedtime: whoever goes to sleep wakes up fresh.</summary>
public sealed class BedStage : NightStage
{
    private const float TidySeconds = 0.4f, BowlHeight = 110;

    public Bed bed = null!;

    /// <summary>What she plays with.</summary>
    public Node game = null!;

    protected override async Task Tell()
    {
        await Pause(SoundLoader.PlaySfxFromKey(SE425_SoundKey.tick));
        await base.Tell();
    }

    protected override async Task GoWell(int index)
    {
        await friend.Go(friend.Node.Position with { X = bed.Node.Position.X }, Gait.Walk, Visit);
        friend.Node.IsSwitchedOn = false;
        bed.Tuck(friend.Data!);
        game.ExFadeActive(false, TidySeconds);
        await FallNight(SE425_SoundKey.snore);
        await BecomeMorning();
        bed.Wake("greeting");
    }

    protected override async Task GoWrong()
    {
        friend.State.Set(0, "dance", loop: true);
        await FallNight(SE425_SoundKey.dice);
        friend.Feel(Mood.Tired);
        friend.State.Set(0, "idle2", loop: true);
        friend.Hold(Pictures.Get("bowl with spoon"), BowlHeight);
        game.IsSwitchedOn = false;
        await BecomeMorning();
        SoundLoader.PlaySfxFromKey(SE425_SoundKey.yawn);
        await Say(SE425_SoundKey.kr_se425_ch_fe_05);
        await Say(SE425_SoundKey.kr_se425_ch_ma_02);
        friend.Feel(Mood.Glad);
        await Say(SE425_SoundKey.kr_se425_ch_ma_03_1);
    }
}
