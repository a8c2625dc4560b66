namespace Tovana.Modules.DigitSums;

/// <summary>The end of a walk: whoever has come along cheers together.</summary>
public sealed class WalkResult : FennikArithmeticResult
{
    /// <summary>All friends, as the winner sees them.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];

    protected override Task PlayClear()
    {
        foreach (var friend in friends)
            friend.State.Set(0, "clear", loop: true);
        SoundLoader.PlayFromKey(KeypadGameSound.c0562_go_2_2);
        return Task.CompletedTask;
    }
}
