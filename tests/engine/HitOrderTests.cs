namespace Tovana.Engine.Tests;

/// <summary>Each thing has a colour of its own: what shows at a point must be what a pointer hits there.</summary>
public sealed class HitOrderTests : GameTests
{
    private const int Things = 100, Samples = 1000;

    private static readonly string[] s_sortingLayers = [SortingLayers.Default, SortingLayers.Object, SortingLayers.Foreground];

    private readonly Random _random = new(7);
    private int _things;

    [Fact]
    public void APointerHitsWhatTheEyeSees()
    {
        var back = Camera(depth: 0, Layers.Default, Color.Black);
        var front = Camera(depth: 1, Layers.Interface, null);
        back.Node.Add<EventSystem>();
        var nodes = new List<Node>();
        while (_things < Things)
        {
            var parent = nodes.Count > 0 && _random.Next(3) == 0 ? nodes[_random.Next(nodes.Count)] : null;
            if (_random.Next(8) == 0)
                AddCanvas(parent, _random.Next(2) == 0 ? back : front);
            else
                nodes.Add(AddSprite(parent));
        }
        Game.Step();
        using var picture = Game.Screen.TakePicture();

        var seen = new HashSet<string>();
        for (var i = 0; i < Samples; i++)
        {
            int x = _random.Next(1920), y = _random.Next(1080);
            var shown = $"{MathF.Round(picture.GetPixel(x, y).R * 255)}";
            var hits = Game.Input.Events!.HitsAt(new Vector2(x + 0.5f, y + 0.5f));
            Assert.Equal(shown, hits.Count > 0 ? hits[0].Node.Name : "0");
            seen.Add(shown);
        }
        Assert.True(seen.Count > Things / 2);
    }

    private static Camera Camera(float depth, int layer, Color? background)
    {
        var node = new Node("camera");
        node.Add<ColliderCaster>();
        return node.Add<Camera>(camera => (camera.Depth, camera.Layers, camera.Background) = (depth, Layers.Mask(layer), background));
    }

    private void AddCanvas(Node? parent, Camera camera)
    {
        var canvas = UiNodes.Canvas("canvas", _random.Next(4) == 0 ? CanvasMode.Overlay : CanvasMode.Camera, _random.Next(-1, 2), parent);
        canvas.Camera = camera;
        canvas.Node.Layer = camera.Depth == 0 ? Layers.Default : Layers.Interface;
        canvas.SortingLayer = s_sortingLayers[_random.Next(s_sortingLayers.Length)];
        for (var i = 0; i < 4; i++)
            canvas.Panel(NextColor(), name: $"{_things}").Place(Corner.Middle, Place(), Size());
        AddSprite(canvas.Node);
    }

    private Node AddSprite(Node? parent)
    {
        var color = NextColor();
        var node = new Node($"{_things}", parent) { Layer = _random.Next(4) == 0 ? Layers.Interface : Layers.Default };
        node.Position = new Vector3(Place(), _random.Next(-1, 2));
        var size = Size();
        node.Add<SpriteRenderer>(renderer =>
        {
            renderer.Sprite = new Sprite(Picture.Draw("plain", size.X, size.Y, painter => painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, size)), Color.White)));
            renderer.Color = color;
            renderer.SortingLayer = s_sortingLayers[_random.Next(s_sortingLayers.Length)];
            renderer.SortingOrder = _random.Next(-1, 2);
        });
        node.Add<BoxCollider>();
        if (_random.Next(4) == 0)
            node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (s_sortingLayers[_random.Next(s_sortingLayers.Length)], _random.Next(-1, 2)));
        return node;
    }

    private Color NextColor() => new(++_things / 255f, 0, 0);

    private Vector2 Place() => new(_random.Next(-800, 800), _random.Next(-450, 450));

    private Vector2 Size() => new(2 * _random.Next(40, 150), 2 * _random.Next(40, 150));
}
