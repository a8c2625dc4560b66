namespace Tovana.Contents.Math.MM604;

/// <summary>Zerodavi hears the hour, and does what it is time for.</summary>
public sealed class MM604_Stage : SpokenHourStage
{
    private const float TreatHeight = 140, RunSeconds = 3;

    private static readonly string[] s_notUnderstood = [SpokenHour_SoundKey.WhichOne, MM604_SoundKey.kr_m_na_67_01];

    public Picture treat = null!;

    /// <summary>The time of the next question, in minutes.</summary>
    public int next;

    protected override void OnCreate()
    {
        base.OnCreate();
        choice.Missed += _ => choice.whatKey = Game.Random.Pick(s_notUnderstood);
    }

    /// <summary>He listens closely while the child may speak.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        var now = friend.State.Current();
        if (now?.Is(choice.IsListening ? "idle" : "curious") == true)
            friend.State.Set(0, choice.IsListening ? "curious" : "idle", loop: true);
    }

    protected override async Task Celebrate()
    {
        friend.Hold(treat, TreatHeight);
        friend.State.Set(0, "correct", loop: true);
        await Say(answer);
        SoundLoader.PlaySfxFromKey(MM604_SoundKey.mn607_07_marimba_03);
        friend.State.PlayOnce("smile");
        await Pause(IsLastStage ? 1 : 0.5f);
        if (IsLastStage)
            return;
        // The time that was asked for is over.
        sign.Node.Parent!.ExFadeActive(false, 0.3f);
        await clock.RunTo(next, RunSeconds, Visit);
        SoundLoader.PlaySfxFromKey(Clock_SoundKey.mm602_bell_1);
        clock.Strike();
        await Pause(0.3f);
        SoundLoader.PlaySfxFromKey(MM604_SoundKey.mm603_alarm_4);
        await Pause(0.7f);
    }
}
