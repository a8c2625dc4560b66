namespace Tovana.Contents.Logic.LD607;

/// <summary>Somebody who hides, and comes out when it is found.</summary>
public sealed class LD607_Button : Component
{
    private const float MoveDuration = 0.5f, StirSeconds = 2, Leap = 160;
    private const int FoundOrder = 50;

    private SkeletonRenderer _figure = null!;
    private Doorway? _door;
    private Vector2 _correctPosition;
    private bool _celebrates;

    /// <summary>What it says when it is found.</summary>
    public string Line { get; private set; } = "";

    /// <param name="figure">Who it is, as it hides.</param>
    /// <param name="seen">The middle of what is seen of it.</param>
    /// <param name="correctPosition">Where it comes out.</param>
    /// <param name="line">What it says then.</param>
    /// <param name="door">Behind which it hides, if it does.</param>
    public static LD607_Button Add(SkeletonRenderer figure, Vector2 seen, Vector2 correctPosition, string line, Doorway? door = null)
    {
        const float Reach = 190;
        var scale = figure.Node.Scale.Y;
        figure.Node.Area(new(Reach / scale), (seen - figure.Node.Position.AsVector2()) / scale);
        KeepStill(figure.State.Set(0, "idle"));
        return figure.Node.Add<LD607_Button>(button => (button._figure, button._correctPosition, button.Line, button._door) = (figure, correctPosition, line, door));
    }

    public async Task ComeOut(Node stage)
    {
        if (_door is not null)
        {
            await _door.Leave(_figure, _correctPosition);
            Cheer();
            return;
        }
        Node.SetParent(stage);
        _figure.SortingOrder = FoundOrder;
        Cheer();
        await Node.JumpTo(_correctPosition, Leap, MoveDuration).Finished(Lifetime.Token);
    }

    /// <summary>It can't keep still where it hides.</summary>
    public void Stir()
    {
        var stirring = _figure.State.Set(0, "curious");
        stirring.TimeScale = stirring.Duration / StirSeconds;
        KeepStill(_figure.State.Add(0, "idle"));
    }

    /// <summary>The last one may be found while this one is still on its way.</summary>
    private void Cheer()
    {
        if (_celebrates)
            Celebrate();
        else
            _figure.State.PlayOnce("clear");
    }

    /// <summary>Whoever hides doesn't move.</summary>
    private static void KeepStill(TrackEntry pose) => pose.TimeScale = 0;

    public void Celebrate()
    {
        _celebrates = true;
        _figure.State.Set(0, "correct", loop: true);
    }
}
