namespace Tovana.Contents.Math.MS609.Scripts;

/// <summary>After the lesson in turning a jewel falls down and breaks, and the witch's cat brings its pieces together again.</summary>
public sealed class MS609_Intro : TurnLesson
{
    private const float FadeSeconds = 0.4f, WhirlSeconds = 1.2f;

    public ShatteredGem gem = null!;
    public SkeletonRenderer cat = null!;

    protected override async Task End()
    {
        solid.Node.ExFadeActive(false, FadeSeconds);
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.intro_surprise);
        friend!.State.PlayOnce("surprise");
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.intro_objDown);
        await gem.Fall(Visit);
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.intro_objBomb);
        Node.Effect(Particles.Puff, order: 45).PlayOnce(gem.Node.Position);
        await Task.WhenAll(gem.Break(Visit), Say(MS609_SoundKey.narr_3));
        await Task.WhenAll(Say(MS609_SoundKey.narr_4), gem.Mend(cat, Clink, Visit));
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.intro_chimeup);
        success!.PlayOnce(gem.Node.Position);
        friend.State.PlayOnce("correct");
        cat.State.PlayOnce("turn");
        cat.Node.ExFadeActive(false, WhirlSeconds);
        await Say(MS609_SoundKey.narr_5);
        success?.PlayOnce(gem.Node.Position);
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.twinkle);
    }

    private void Clink(Node piece)
    {
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.turorial_Clear);
        piece.Pulse();
        Burst(piece);
    }
}
