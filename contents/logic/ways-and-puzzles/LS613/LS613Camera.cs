namespace Tovana.Contents.Logic.LS613;

/// <summary>Flies from planet to planet, or shows all of them at once.</summary>
public sealed class LS613Camera : Component
{
    private const float AllSize = 1500, OnTourSize = 700;

    private static readonly Vector2 s_middle = new(0, 420);

    /// <summary>Where the planets are.</summary>
    public Vector2[] locations = [];

    private Camera Camera => Game.Screen.MainCamera!;

    /// <summary>Flies past all planets, from the last to the first.</summary>
    /// <param name="seconds">How long it takes from one to the next.</param>
    public Task ShowEach(float seconds, CancellationToken token) =>
        Camera.Tour(locations.Index().Reverse().Skip(1).Select(planet => new CameraStop(planet.Item, planet.Index == 0 ? Screen.Height / 2 : OnTourSize, Seconds: seconds)), token);

    /// <summary>Shows all planets from far away.</summary>
    public Task ShowAll(float seconds, CancellationToken token) => Camera.Tour([new(s_middle, AllSize, Seconds: seconds)], token);

    /// <summary>Flies to one planet.</summary>
    public Task IEMovementNext(int contentsIndex, float seconds, CancellationToken token) => Camera.Tour([new(locations[contentsIndex], Seconds: seconds)], token);

    protected override void OnStart() => (Camera.Node.Position, Camera.Size) = (new(locations[^1], Camera.Node.Position.Z), OnTourSize);
}
