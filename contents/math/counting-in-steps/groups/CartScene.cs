namespace Tovana.Contents.Math.Groups;

/// <summary>A lecture in which groups are loaded onto a cart.</summary>
public abstract class CartScene : GroupsScene
{
    private const float Ground = -430, Wheels = 44, CartX = 40, DriverHeight = 330;

    protected const float Margin = 26;

    protected override int MostGroups => 10;

    /// <summary>Puts the cart, its driver and what waits into a stage.</summary>
    /// <param name="height">Of one thing that waits.</param>
    /// <param name="draw">Draws the cart, as large as its load needs.</param>
    protected void Load(CartStage stage, SkeletonData driver, Picture thing, Color color, float height, IReadOnlyList<Vector2> waiting, Func<Vector2, Picture> draw)
    {
        stage.bundles = [.. waiting.Select((at, i) => stage.Node.Bundle(thing, Size, at, height, color, order: 100 + (i * 2)))];
        foreach (var bundle in stage.bundles)
            bundle.Node.Area(bundle.Size);
        var rows = stage.answer > 4 ? 2 : 1;
        var cell = (stage.bundles[0].Size * stage.loadedSize) + new Vector2(10);
        stage.places = Arrange.Rows(stage.answer, rows, cell);
        var size = new Vector2((stage.answer + rows - 1) / rows, rows) * cell + new Vector2(2 * Margin);
        stage.cartPanel = new Node("cart", stage.Node) { LocalPosition = new(CartX, Ground + Wheels + (size.Y / 2), 0) };
        stage.cartPanel.Area(size);
        var body = draw(size);
        stage.cartPanel.Picture(body, default, order: 40);
        stage.wheels = [.. new[] { -1, 1 }.Select(side => stage.cartPanel.Picture(Things.Wheel(color), new(side * ((size.X / 2) - 80), -size.Y / 2), Wheels * 2.6f, order: 45).Node)];
        var tall = DriverHeight / driver.Bounds.Height;
        // Whoever is long stands farther away.
        stage.friend = stage.cartPanel.Figure(driver, new(-(size.X / 2) - MathF.Max(105, (driver.Bounds.Width * tall / 2) - 10), -(size.Y / 2) - Wheels), tall, order: 38);
    }
}
