namespace Tovana.Contents.Logic.LS408;

/// <summary>The magician, and the easel on which one picture follows the other.</summary>
public sealed class MagicShow : ShareData
{
    private static readonly string[] s_idle = ["idle", "curious", "smile"];

    public SkeletonRenderer hero = null!;

    /// <summary>Shows the last picture until the next one covers it.</summary>
    public SpriteRenderer easel = null!;

    private UlviSpinePlayer Player => Node.GetOrAdd<UlviSpinePlayer>();

    public void Act(string animation, bool loop = false) => Player.SetAnimation(hero, animation, loop);

    /// <summary>Acts once, and waits on.</summary>
    public async Task React(string animation)
    {
        if (!await Player.IESetAnimation(hero, animation))
            PlayCharacterIdleLoop();
    }

    /// <summary>Waits with the child, and giggles now and then.</summary>
    public void PlayCharacterIdleLoop() => Player.PlayIdleLoop(hero, s_idle, 0.1f, 0.4f, neverShowRelay: true, static animation =>
    {
        if (animation == "smile")
            SoundLoader.PlayFromKey(LS408_SoundKey.clip_kr_l_pl_03);
    });
}
