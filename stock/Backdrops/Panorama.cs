namespace Tovana.Stock;

/// <summary>A backdrop in a scene. It can pass by without an end, its far layers slower than the near ones.</summary>
public sealed class Panorama : Component
{
    /// <summary>How far each layer moves while the figures' ground moves by 1.</summary>
    private static readonly float[] s_speeds = [0.25f, 0.6f, 1, 1.3f];

    private readonly List<(Node Node, float Speed)> _layers = [];

    /// <summary>How far one has gone to the right.</summary>
    public float Way
    {
        get;
        set
        {
            field = value;
            foreach (var (node, speed) in _layers)
            {
                var gone = value * speed;
                node.LocalPosition = new(Backdrop.Width * MathF.Floor(gone / Backdrop.Width) - gone, 0, 0);
            }
        }
    }

    internal void Show(Backdrop backdrop)
    {
        for (var i = 0; i < s_speeds.Length; i++)
        {
            if (backdrop.Layers[i] is not { } picture)
                continue;
            var layer = new Node($"layer{i}", Node);
            _layers.Add((layer, s_speeds[i]));
            var sprite = new Sprite(picture);
            // The second one comes into view when the first has moved to the left.
            for (var copy = 0; copy < 2; copy++)
                new Node("picture", layer) { LocalPosition = new(copy * Backdrop.Width, 0, 0) }.Add<SpriteRenderer>(renderer =>
                {
                    renderer.Sprite = sprite;
                    renderer.SortingLayer = i == s_speeds.Length - 1 ? SortingLayers.Foreground : SortingLayers.Background;
                    renderer.SortingOrder = i;
                });
        }
    }
}
