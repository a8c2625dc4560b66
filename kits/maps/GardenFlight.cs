namespace Tovana.Modules.Maps;

/// <summary>A flight over a whole <see cref="Garden"/>. It begins with all of it, comes down to the hero, and tells where he wants to go.</summary>
public abstract class GardenFlight : StageBase
{
    /// <summary>How much of the garden is seen beside somebody, and from above.</summary>
    protected const float Near = 1080, Above = 2160;

    /// <summary>Where the hero stands, and where his way ends.</summary>
    public static readonly Vector2 Start = Garden.OnWay(-1400, 1), End = Garden.OnWay(1400, 2);

    /// <summary>The middle of what is seen, from the feet of somebody.</summary>
    protected static readonly Vector2 Middle = new(0, 220);

    protected override async Task Run()
    {
        await Pause(1);
        await Travel(Game.Screen.MainCamera!);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        // First one sees how far it is.
        var camera = Game.Screen.MainCamera!;
        (camera.Node.Position, camera.Size) = (new(0, 0, camera.Node.Position.Z), Above);
    }

    /// <summary>Comes down to where the hero stands, while he tells something.</summary>
    /// <param name="line">The key of his words.</param>
    protected Task Meet(Camera camera, string line) => Task.WhenAll(Say(line), camera.Tour([new(Start + Middle, Near, Seconds: 3)], Visit));

    /// <summary>What is told on the way.</summary>
    protected abstract Task Travel(Camera camera);
}
