namespace Tovana.Stock;

/// <summary>A place in which lectures play: pictures in layers, each 2400 by 1080, and where the ground lies.</summary>
public sealed class Backdrop
{
    public const float Width = 2400, Height = 1080;

    private readonly Action<Painter, Light>[] _layers;
    private readonly Action<Painter, Light>? _front;

    internal Backdrop(string name, float ground, Action<Painter, Light>[] layers, Action<Painter, Light>? front = null, Light? light = null)
    {
        (Name, Ground, _layers, _front, Light) = (name, ground, layers, front, light ?? Light.Day);
    }

    public string Name { get; }

    /// <summary>The height on which figures stand.</summary>
    public float Ground { get; }

    public Light Light { get; private init; }

    /// <summary>The same place in other colours.</summary>
    public Backdrop In(Light light) => new(Name, Ground, _layers, _front, light);

    /// <summary>Puts the place behind everything below a node; its front layer lies before it.</summary>
    public Node AddTo(Node parent)
    {
        var place = new Node(Name, parent);
        for (var i = 0; i < _layers.Length; i++)
            AddLayer(place, _layers[i], SortingLayers.Background, i);
        if (_front is not null)
            AddLayer(place, _front, SortingLayers.Foreground, 0);
        return place;
    }

    /// <summary>The whole place as one picture.</summary>
    public Picture ToPicture() => Picture.Draw(Name, Width, Height, painter =>
    {
        foreach (var layer in _layers)
            layer(painter, Light);
        _front?.Invoke(painter, Light);
    });

    private void AddLayer(Node place, Action<Painter, Light> draw, string sortingLayer, int order) =>
        new Node($"layer{order}", place).Add<SpriteRenderer>(renderer =>
        {
            renderer.Sprite = new Sprite(Picture.Draw(Name, Width, Height, painter => draw(painter, Light)));
            (renderer.SortingLayer, renderer.SortingOrder) = (sortingLayer, order);
        });
}
