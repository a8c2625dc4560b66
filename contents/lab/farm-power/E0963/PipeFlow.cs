namespace Tovana.Contents.Exp.E0963;

/// <summary>A glass pipe between two machines, and what flows through it: gas or steam.</summary>
public sealed class PipeFlow : Component
{
    private const float Width = 56, Apart = 74, Speed = 130;

    private Node[] _puffs = [];
    private Track _way = null!;

    /// <param name="puff">The colour of what flows.</param>
    /// <param name="corners">From one machine to the next.</param>
    public static PipeFlow Add(Node parent, Color puff, int order, params Vector2[] corners)
    {
        var node = new Node("flow", parent);
        node.Picture(PipePictures.Back(corners, Width), default, order: order);
        var way = Route.Straight([.. corners[1..].Select(static corner => new Vector3(corner, 0))]).From(new(corners[0], 0));
        var look = Picture.Draw($"puff {puff}", 50, 50, p => p.Fill(Shape.Circle(23), Paint.Radial(default, 23, puff, puff, puff.WithAlpha(0))));
        node.Picture(PipePictures.Glass(corners, Width), default, order: order + 2);
        return node.Add<PipeFlow>(flow =>
        {
            flow._way = way;
            flow._puffs = [.. Enumerable.Range(0, (int)(way.Length / Apart)).Select(_ => node.Picture(look, default, order: order + 1).Node)];
        });
    }

    public void Begin()
    {
        Tween.Between(0, _way.Length, _way.Length / Speed, Move).On(Node).Ease(Ease.Linear).Repeat();
        foreach (var puff in _puffs)
            puff.IsSwitchedOn = true;
    }

    protected override void OnCreate()
    {
        foreach (var puff in _puffs)
            puff.IsSwitchedOn = false;
    }

    private void Move(float distance)
    {
        foreach (var (i, puff) in _puffs.Index())
            puff.LocalPosition = _way.At((distance + (i * _way.Length / _puffs.Length)) % _way.Length).Place;
    }
}
