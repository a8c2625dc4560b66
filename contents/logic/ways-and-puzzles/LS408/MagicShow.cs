namespace Tovana.Contents.Logic.LS408;

/// <summary>The magician, and the easel on which one picture follows the other.</summary>
public sealed class MagicShow : ShareData
{
    private const float SeriousSeconds = 6;

    private static readonly string[] s_idle = ["idle", "curious", "smile"];

    private double _gigglesFrom;

    public SkeletonRenderer hero = null!;

    /// <summary>Shows the last picture until the next one covers it.</summary>
    public SpriteRenderer easel = null!;

    private UlviSpinePlayer Player => Node.GetOrAdd<UlviSpinePlayer>();

    public void Act(string animation, bool loop = false) => Player.SetAnimation(hero, animation, loop);

    /// <summary>Acts once, and waits on.</summary>
    public Task React(string animation)
    {
        // Nobody is laughed at.
        _gigglesFrom = Game.Clock.Time + SeriousSeconds;
        return Player.React(hero, animation, PlayCharacterIdleLoop);
    }

    /// <summary>Waits with the child, and giggles now and then.</summary>
    public void PlayCharacterIdleLoop() => Player.PlayIdleLoop(hero, s_idle, 0.1f, 0.4f, neverShowRelay: true, animation =>
    {
        if (animation == "smile" && Game.Clock.Time >= _gigglesFrom)
            SoundLoader.PlayFromKey(LS408_SoundKey.clip_kr_l_pl_03);
    });
}
