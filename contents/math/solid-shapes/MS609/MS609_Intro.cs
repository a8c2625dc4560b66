namespace Tovana.Contents.Math.MS609.Scripts;

/// <summary>After the lesson in turning a jewel falls down and breaks, and the witch's cat brings its pieces together again.</summary>
public sealed class MS609_Intro : TurnLesson
{
    private const float FadeSeconds = 0.4f, WhirlSeconds = 1.2f, HeardAfter = 0.5f, LeapSeconds = 0.5f, LeapHeight = 160, Outside = 800, SurpriseSpeed = 0.75f, BreathSeconds = 0.5f, JoySeconds = 2;

    public ShatteredGem gem = null!;
    public SkeletonRenderer cat = null!;

    protected override float SucceedsAfter => 0.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        cat.Node.IsSwitchedOn = false;
    }

    protected override async Task End()
    {
        solid.Node.ExFadeActive(false, FadeSeconds);
        await Leap();
        foreach (var witness in new[] { friend!, cat })
            witness.State.Set(0, "surprise", loop: true).TimeScale = SurpriseSpeed;
        await Task.WhenAll(gem.Fall(Visit), Startle());
        foreach (var witness in new[] { friend!, cat })
            witness.State.Set(0, "idle", loop: true);
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.intro_objBomb);
        Node.Effect(Particles.Puff, order: 45).PlayOnce(gem.Node.Position);
        await Task.WhenAll(gem.Break(Visit), Say(MS609_SoundKey.narr_3));
        await Pause(BreathSeconds);
        await Task.WhenAll(Tell(), Mend());
        await Pause(BreathSeconds);
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.intro_chimeup);
        cat.State.PlayOnce("turn");
        cat.Node.ExFadeActive(false, WhirlSeconds);
        gem.Heal(WhirlSeconds);
        await Pause(WhirlSeconds);
        friend!.State.PlayOnce("correct");
        success!.PlayOnce(gem.Node.Position);
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.twinkle);
        await Pause(JoySeconds);
    }

    /// <summary>The cat comes onto the table.</summary>
    private Task Leap()
    {
        var place = cat.Node.Position;
        cat.Node.IsSwitchedOn = true;
        cat.Node.Position += new Vector3(Outside, 0, 0);
        cat.State.PlayOnce("jump");
        return cat.Node.JumpTo(place, LeapHeight, LeapSeconds).Finished(Visit);
    }

    /// <summary>Somebody gasps, hears it fall, and gasps again.</summary>
    private async Task Startle()
    {
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.intro_surprise);
        await Pause(HeardAfter);
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.intro_objDown);
        await Pause(2 * HeardAfter);
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.intro_surprise);
    }

    private async Task Tell()
    {
        await Say(MS609_SoundKey.narr_4);
        await Pause(BreathSeconds);
        await Say(MS609_SoundKey.narr_5);
    }

    private async Task Mend()
    {
        await Pause(BreathSeconds);
        await gem.Mend(cat, Clink, Visit);
    }

    private void Clink(Node piece)
    {
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.turorial_Clear);
        piece.Pulse();
        Burst(piece);
    }
}
