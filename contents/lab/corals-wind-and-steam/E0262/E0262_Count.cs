namespace Tovana.Contents.Exp.E0262;

/// <summary>A number on the watch that changes while one looks: steps that are counted, or heartbeats.</summary>
public sealed class E0262_Count : Component
{
    private const float StillSeconds = 1;

    public IReadOnlyList<int> numbers = [];

    /// <summary>The seconds between two of them, and what is heard with each.</summary>
    public float seconds;
    public string sound = "";

    /// <summary>Whether it begins anew at the end, without a sound, as a heart goes on beating.</summary>
    public bool goesOn;

    /// <summary>Swells with each of them.</summary>
    public Node beating = null!;

    /// <summary>Whose steps are counted. One sees him stand still at first.</summary>
    public SkeletonRenderer? walker;

    protected override void OnStart() => Count().Forget();

    private async Task Count()
    {
        var text = Node.Get<TextRenderer>()!;
        if (walker is not null)
        {
            text.Text = "0";
            walker.State.TimeScale = 0;
            await Wait.Seconds(StillSeconds, Lifetime.Token);
            walker.State.TimeScale = 1;
        }
        for (var i = 0; i < numbers.Count || goesOn; i++)
        {
            text.Text = $"{numbers[i % numbers.Count]}";
            beating.Pulse(1.12f, seconds * 0.8f);
            if (i < numbers.Count)
                SoundLoader.PlaySfxFromKey(sound);
            await Wait.Seconds(seconds, Lifetime.Token);
        }
    }
}
