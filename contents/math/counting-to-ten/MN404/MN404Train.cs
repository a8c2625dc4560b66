namespace Tovana.Contents.Math.MN404;

/// <summary>An engine with its driver, and an open wagon.</summary>
public sealed class MN404Train : Component
{
    public SkeletonRenderer engine = null!;
    public Ride wagon = null!;

    /// <summary>The key of what is heard when the child takes one of its friends in hand.</summary>
    public string taken = "";

    /// <summary>The key of what the child is asked to do.</summary>
    public string task = "";

    /// <summary>Where the feet of those who sit in the wagon are, seen from the train.</summary>
    public Func<int, Vector2> SeatAt { get; set; } = null!;

    /// <summary>How many friends it takes.</summary>
    public int Riders => wagon.Seats.Count;

    /// <summary>Comes or leaves.</summary>
    public async Task Drive(float from, float to, float seconds, Ease ease)
    {
        Node.LocalPosition = Node.LocalPosition with { X = from };
        Play("move");
        await Node.MoveLocalXTo(to, seconds).Ease(ease).Finished(Lifetime.Token);
        Play("idle");
    }

    private void Play(string animation)
    {
        foreach (var car in new[] { engine, wagon.Front })
            car.State.Set(0, animation, loop: true);
    }
}
