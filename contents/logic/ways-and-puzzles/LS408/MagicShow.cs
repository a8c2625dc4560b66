namespace Tovana.Contents.Logic.LS408;

/// <summary>The magician, and the easel on which one picture follows the other.</summary>
public sealed class MagicShow : ShareData
{
    /// <summary>How the magician waits, and what is heard of it: never a giggle, since a mistake may have come just before.</summary>
    private static readonly Dictionary<string, string> s_idle = new()
    {
        ["idle"] = LS408_SoundKey.ls408_humming,
        ["curious"] = LS408_SoundKey.ls408_kr_l_pl_01_01,
        ["smile"] = LS408_SoundKey.clip_kr_l_pl_03,
    };

    public SkeletonRenderer hero = null!;

    /// <summary>Shows the last picture until the next one covers it.</summary>
    public SpriteRenderer easel = null!;

    private UlviSpinePlayer Player => Node.GetOrAdd<UlviSpinePlayer>();

    public void Act(string animation, bool loop = false) => Player.SetAnimation(hero, animation, loop);

    /// <summary>Acts once, and waits on.</summary>
    public Task React(string animation) => Player.React(hero, animation, PlayCharacterIdleLoop);

    /// <summary>Waits with the child, in one way after the other, and is softly heard each time.</summary>
    public void PlayCharacterIdleLoop() =>
        Player.PlayIdleLoop(hero, [.. s_idle.Keys], 0.1f, 0.4f, neverShowRelay: true, animation => SoundLoader.PlayFromKey(s_idle[animation]));
}
