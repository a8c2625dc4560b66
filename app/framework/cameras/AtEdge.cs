namespace Tovana.Common.Script.BaseFramework.Cameras;

/// <summary>
/// Keeps its node at a distance from the edge of what the camera shows, on screens of every shape, and also while the camera travels or
/// zooms: for trays, arrows and buttons. Where no side is named it stays at its distance from the middle.
/// </summary>
public sealed class AtEdge : Component
{
    private float _zoom = 1;

    /// <summary>Which edge: (-1, 0) is the left one, (1, 1) the upper right corner.</summary>
    public Vector2 Side { get; set; }

    /// <summary>How far inside the edge it is, as seen at rest; where no side is named, how far to the right of the middle or above it.</summary>
    public Vector2 Distance { get; set; }

    /// <summary>The camera; the main one unless it is set.</summary>
    public Camera? Camera { get; set; }

    protected override void OnStart() => OnLateUpdate();

    protected override void OnLateUpdate()
    {
        if ((Camera ?? Game.Screen.MainCamera) is not { } camera)
            return;
        var height = camera.HeightAt(Node.Position.Z);
        var zoom = height / Screen.Height;
        var half = new Vector2(height * camera.Aspect, height) / 2;
        var place = new Vector2(Along(Side.X, half.X, Distance.X * zoom), Along(Side.Y, half.Y, Distance.Y * zoom));
        Node.Position = new(camera.Node.Position.X + place.X, camera.Node.Position.Y + place.Y, Node.Position.Z);
        // Beside what pulses and grows by itself.
        if (zoom != _zoom)
            Node.LocalScale *= new Vector3(zoom / _zoom, zoom / _zoom, 1);
        _zoom = zoom;

        static float Along(float side, float half, float distance) => side == 0 ? distance : side * (half - distance);
    }
}
