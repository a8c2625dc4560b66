namespace Tovana.Modules.Common.Trovik;

/// <summary>Plays effects. One that needs time to cool isn't heard again before that, however often a finger asks for it.</summary>
public sealed class Sound : Component
{
    private readonly Dictionary<string, (float Seconds, double Next)> _coolTimes = [];

    /// <summary>From now on this one is heard at most once in so many seconds, first when they have passed.</summary>
    public void AddCoolTime(string name, float coolTime) => _coolTimes.Add(name, (coolTime, Game.Clock.Time + coolTime));

    /// <param name="onComplete">Called when it has been heard to its end.</param>
    public void PlaySE(string name, Action? onComplete = null, float delay = 0)
    {
        if (_coolTimes.TryGetValue(name, out var own))
        {
            if (Game.Clock.Time < own.Next)
                return;
            _coolTimes[name] = (own.Seconds, Game.Clock.Time + own.Seconds);
        }
        DelayCallUtils.DelayCallCoroutine(this, delay, () => SoundLoader.PlayFromKey(name, onComplete));
    }
}
