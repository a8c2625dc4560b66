namespace Tovana.Contents.Coding.C0166;

/// <summary>An egg in its nest beside the road. It jumps into the truck, and drives along.</summary>
public sealed class C0166_Egg : PlavoEventScript_EventObject
{
    private const float JumpSeconds = 0.7f;
    private const int Order = 10;

    private SpriteRenderer _egg = null!;
    private SkeletonRenderer _truck = null!;
    private Vector3 _home;
    private Vector2 _seat;
    private float _cell;

    /// <param name="number">Which one it is: each has its own place in the truck.</param>
    public static C0166_Egg Add(C0166_PlayStage stage, SkeletonRenderer truck, Color color, Vector2 at, int number)
    {
        var nest = stage.Node.Picture(EggPictures.Nest, at - new Vector2(0, stage.Cell * 0.22f), stage.Cell * 0.42f, Order + 1).Node;
        return nest.Add<C0166_Egg>(own =>
        {
            own._egg = nest.Picture(EggPictures.Egg(color), new(0, stage.Cell * 0.26f), stage.Cell * 0.6f, Order);
            (own._truck, own._home, own._cell) = (truck, own._egg.Node.LocalPosition, stage.Cell);
            own._seat = new Vector2(-0.34f + (number * 0.2f), 0.8f) * stage.Cell;
        });
    }

    protected override void OnInvoke()
    {
        // Behind the side of the truck.
        _egg.SortingOrder = _truck.SortingOrder - 1;
        _egg.Node.ScaleTo(0.6f, JumpSeconds);
        _egg.Node.JumpTo(_truck.Node.Position + new Vector3(_seat, 0), _cell, JumpSeconds).OnComplete(() =>
        {
            _egg.Node.SetParent(_truck.Node);
            SoundLoader.PlaySfxFromKey(C0166_SoundKey.e1863_fruit);
        });
    }

    protected override void OnReset()
    {
        Game.Tweens.Kill(_egg.Node);
        _egg.Node.SetParent(Node);
        (_egg.Node.LocalPosition, _egg.Node.LocalScale, _egg.SortingOrder) = (_home, Vector3.One, Order);
    }
}
