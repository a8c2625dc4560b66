namespace Tovana.Engine.Tests;

public sealed class HitOrderTests : GameTests
{
    private const int Things = 60, Samples = 500;
    private const float ColorStep = 4 / 255f;

    private static readonly string[] s_sortingLayers = [SortingLayers.Default, SortingLayers.Object, SortingLayers.Foreground];

    private readonly Random _random = new(7);

    /// <summary>Each thing has a colour of its own: what shows at a point must be what a pointer hits there.</summary>
    [Fact]
    public void APointerHitsWhatTheEyeSees()
    {
        Camera(depth: 0, Layers.Default, Color.Black);
        Camera(depth: 1, Layers.Interface, null);
        Game.Scenes.Find<Camera>()!.Node.Add<EventSystem>();
        var nodes = new List<Node>();
        for (var i = 1; i <= Things; i++)
            nodes.Add(Thing(i, nodes.Count > 0 && _random.Next(3) == 0 ? nodes[_random.Next(nodes.Count)] : null));
        Game.Step();
        using var picture = Game.Screen.TakePicture();

        var seen = new HashSet<string>();
        for (var i = 0; i < Samples; i++)
        {
            int x = _random.Next(1920), y = _random.Next(1080);
            var shown = $"{MathF.Round(picture.GetPixel(x, y).R / ColorStep)}";
            var hits = Game.Input.Events!.HitsAt(new Vector2(x + 0.5f, y + 0.5f));
            Assert.Equal(shown, hits.Count > 0 ? hits[0].Node.Name : "0");
            seen.Add(shown);
        }
        Assert.True(seen.Count > Things / 2);
    }

    private static void Camera(float depth, int layer, Color? background)
    {
        var node = new Node("camera");
        node.Add<Camera>(camera => (camera.Depth, camera.Layers, camera.Background) = (depth, Layers.Mask(layer), background));
        node.Add<ColliderCaster>();
    }

    private Node Thing(int number, Node? parent)
    {
        var node = new Node($"{number}", parent) { Layer = _random.Next(4) == 0 ? Layers.Interface : Layers.Default };
        node.Position = new Vector3(_random.Next(-700, 700), _random.Next(-400, 400), _random.Next(-1, 2));
        var size = new Vector2(2 * _random.Next(50, 200), 2 * _random.Next(50, 200));
        node.Add<SpriteRenderer>(renderer =>
        {
            renderer.Sprite = new Sprite(Picture.Draw("plain", size.X, size.Y, painter => painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, size)), Color.White)));
            renderer.Color = new Color(number * ColorStep, 0, 0);
            renderer.SortingLayer = s_sortingLayers[_random.Next(s_sortingLayers.Length)];
            renderer.SortingOrder = _random.Next(-1, 2);
        });
        node.Add<BoxCollider>();
        return node;
    }
}
