namespace Tovana.Contents.Math.MN416;

/// <summary>A ride. Its seats know their way, and whoever sits there stays upright.</summary>
public sealed class MN416_Rider : Component
{
    public Node[] seats = [];

    /// <summary>Where a seat is at a moment of the ride.</summary>
    public Func<int, float, Vector2> Way { get; set; } = static (_, _) => default;

    /// <summary>What turns with the ride: a picture, and how far.</summary>
    public Action<float>? Turn { get; set; }

    /// <summary>How fast it goes; 0 when it stands.</summary>
    public float Speed { get; set; }

    private readonly List<Node> _taken = [];
    private float _moment;

    /// <summary>Gives away the free seat that is nearest to a place.</summary>
    public Node TakeSeat(Vector3 near)
    {
        var seat = seats.Except(_taken).MinBy(seat => Vector3.Distance(seat.Position, near))!;
        _taken.Add(seat);
        return seat;
    }

    /// <summary>Goes a little further, so that others can get in.</summary>
    public async Task Step(float seconds)
    {
        Speed = 1;
        await Wait.Seconds(seconds, Lifetime.Token).OrThrow();
        Speed = 0;
    }

    protected override void OnStart() => Place();

    protected override void OnUpdate()
    {
        if (Speed == 0)
            return;
        _moment += Speed * Game.Clock.Step;
        Place();
    }

    private void Place()
    {
        for (var i = 0; i < seats.Length; i++)
            seats[i].LocalPosition = new(Way(i, _moment), 0);
        Turn?.Invoke(_moment);
    }
}
