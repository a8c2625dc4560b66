namespace Tovana.Contents.Math.MM604;

/// <summary>Zerodavi hears the hour, and does what it is time for.</summary>
public sealed class MM604_Stage : SpokenHourStage
{
    private const float TreatHeight = 140, RunSeconds = 3;

    public Picture treat = null!;

    /// <summary>The time of the next question, in minutes.</summary>
    public int next;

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
        await Pause(1);
        if (IsLastStage)
            return;
        // The time that was asked for is over.
        sign.Node.Parent!.ExFadeActive(false, 0.3f);
        await clock.RunTo(next, RunSeconds, Visit);
        SoundLoader.PlaySfxFromKey(Clock_SoundKey.mm602_bell_1);
        clock.Strike();
        await Pause(1);
    }
}
