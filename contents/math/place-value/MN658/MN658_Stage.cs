namespace Tovana.Contents.Math.MN658.Scripts;

/// <summary>Ten jumps to a thousand, each with its number: one, ten or a hundred further.</summary>
public sealed class MN658_Stage : ButtonHopStage
{
    public ParticleSystem successParticle = null!, stageClearParticle = null!;

    private const float HopSeconds = 1, SecondsToTask = 0.5f;

    private int _pushes;

    protected override int Goal => islands.Last;

    protected override string TaskKey => MN658_SoundKey.JumpBy.Of(islands.Step);

    protected override string PushSound => _pushes % 2 == 1 ? MN658_SoundKey.buttonTouch_0 : MN658_SoundKey.buttonTouch_1;

    protected override (string Leap, string Landing) HopSounds => (MN658_SoundKey.jump, MN658_SoundKey.smalldown);

    protected override int NextWord => islands.NumberOf(Line.At + 1);

    protected override void OnCreate()
    {
        base.OnCreate();
        Line.Words = _ => $"+{islands.Step}";
        button.Pushed += () => _pushes++;
    }

    protected override Task Leap(Island next) => Leap(next, HopSeconds);

    protected override void Land()
    {
        base.Land();
        successParticle.PlayOnce(hero.Node.Position);
    }

    /// <summary>The numbers are long: whoever pushes again needn't hear them out.</summary>
    protected override float SecondsToListen(float said) => IsThere ? base.SecondsToListen(said) : LeastSeconds;

    protected override async Task Introduce()
    {
        hero.Figure.State.PlayOnce("greeting");
        await Say(MN658_SoundKey.narr[Index]);
        // The penguin is in a hurry.
        if (Index != 1)
            await Pause(SecondsToTask);
    }

    protected override async Task Celebrate()
    {
        hero.Figure.State.Set(0, "correct", loop: true);
        if (!IsLastStage)
            stageClearParticle.PlayOnce(hero.Node.Position);
        SoundLoader.PlaySfxFromKey(MN658_SoundKey.stageClear);
        Here.Number.Node.Pulse(1.5f, 0.8f, 2);
        await Say(MN658_SoundKey.Reached.Of(islands.Step));
    }
}
