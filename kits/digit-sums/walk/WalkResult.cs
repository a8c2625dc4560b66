namespace Tovana.Modules.DigitSums;

/// <summary>The end of a walk: whoever has come along cheers together.</summary>
public sealed class WalkResult : FennikArithmeticResult
{
    /// <summary>All friends, as the winner sees them.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];

    /// <summary>Whether the child hears how it was as soon as it sees the scene, and nothing before.</summary>
    public bool tellsAtOnce;

    protected override float SecondsToScene => tellsAtOnce ? 0 : base.SecondsToScene;

    protected override Task Lose() => tellsAtOnce ? Task.CompletedTask : Trumpet();

    protected override Task PlayClear()
    {
        foreach (var friend in friends)
            friend.State.Set(0, "clear", loop: true);
        SoundLoader.PlayFromKey(KeypadGameSound.c0562_go_2_2);
        return Task.CompletedTask;
    }
}
