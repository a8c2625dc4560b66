namespace Tovana.Modules.Charts;

/// <summary>Something to find. It becomes an icon that flies into the chart.</summary>
public class VisualTargetObject : Component
{
    /// <summary>What somebody does who is touched, and the key of what is heard then. A thing without an answer of its own only shakes.</summary>
    public string animSelected = "", soundSelected = "";

    /// <summary>How long it shakes when nobody asked for it, without an answer of its own.</summary>
    public float shakeSeconds = 0.5f;

    /// <summary>The key of what is softly heard of it now and then while it waits.</summary>
    public string soundWaiting = "";

    /// <summary>Whether it stays where it is, and only its picture flies into the chart.</summary>
    public bool stays;

    /// <summary>What somebody does by turns who has nothing else to do.</summary>
    public IReadOnlyList<string> pastimes = [];

    private ClickableObject? _touch;

    /// <summary>Whether the child has found it.</summary>
    public bool Picked { get; private set; }

    /// <summary>Whether it still answers the last touch.</summary>
    public bool IsReacting => animSelected.Length > 0 && Figure.State.Current() is { IsComplete: false } now && now.Is(animSelected);

    protected internal SkeletonRenderer Figure => field ??= Node.Get<SkeletonRenderer>()!;

    /// <summary>Answers a touch, and tells how long that takes.</summary>
    public virtual float React()
    {
        SoundLoader.PlaySfxFromKey(soundSelected);
        return Figure.State.PlayOnce(animSelected).Duration;
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (pastimes.Count > 0)
            PassTime().Forget();
    }

    private async Task PassTime()
    {
        const float Shortest = 3, Longest = 7, Heard = 0.2f;
        for (var next = Game.Random.Range(0, pastimes.Count); ; next = (next + 1) % pastimes.Count)
        {
            if (Figure.State.Current() is { } now && pastimes.Prepend("idle").Any(now.Is))
            {
                Figure.State.Set(0, pastimes[next], loop: true);
                // Whoever has been found, or needn't be found any more, is silent.
                if (!Picked && Interact.Above(Node) is { CanInteract: true } && !SoundManager.Instance.IsPlayingNar && Game.Random.Chance(Heard))
                    SoundLoader.PlaySfxFromKey(soundWaiting);
            }
            await Wait.Seconds(Game.Random.Range(Shortest, Longest), Lifetime.Token);
        }
    }

    internal void Listen(ClickableObject touch) => _touch = touch;

    /// <summary>It belongs to the chart now, and hears no more taps.</summary>
    internal void Pick()
    {
        Picked = true;
        _touch!.Enabled = false;
    }
}
