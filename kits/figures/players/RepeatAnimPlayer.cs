namespace Tovana.Modules.Common.Selk;

/// <summary>Plays a list of animations for ever, each some times, until the figure is told to do something else.</summary>
public sealed class RepeatAnimPlayer(SpineAnimationPlayer player, IReadOnlyList<RandomPlayCount> playList)
{
    public void StartPlay() => Play(0);

    private void Play(int index)
    {
        if (playList.Count == 0)
            return;
        var next = playList[index % playList.Count];
        player.PlayRepeat(next.animName, Math.Max(1, next.PlayCount), () => Play(index + 1));
    }
}
