namespace Tovana.Contents.Coding.C0464;

/// <summary>Grows on a tile until somebody pulls it up; then there is a hole.</summary>
public sealed class Plant : Component
{
    private const float GrowSeconds = 0.5f;
    private const int Order = 10;

    private SpriteRenderer _look = null!;
    private Sprite _leaves = null!;

    public static Plant Add(Node tile, Leaves leaves, float cell)
    {
        var look = tile.Picture(FieldPictures.Plant(leaves), new(0, cell * 0.1f), cell * 0.75f, Order);
        return look.Node.Add<Plant>(plant => (plant._look, plant._leaves) = (look, look.Sprite!));
    }

    public void PullUp() => _look.Sprite = new Sprite(FieldPictures.Hole) { PixelsPerUnit = _leaves.PixelsPerUnit };

    /// <summary>As if nobody had been here.</summary>
    public void GrowAgain()
    {
        if (_look.Sprite == _leaves)
            return;
        _look.Sprite = _leaves;
        _look.FadeTo(1, GrowSeconds).From(0);
    }
}
