namespace Tovana.Contents.Coding.C0466;

/// <summary>A hungry animal, which thinks of its food. When it has eaten it hops aside, if the path leads on below its feet.</summary>
public sealed class C0466_Animal : PlavoEventScript_EventObject
{
    public const float ThrowSeconds = 0.5f, EatSeconds = 1.3f, HopSeconds = 0.5f;

    /// <summary>Where feet stand, seen from the middle of a tile.</summary>
    public const float FeetBelow = 0.36f;

    private const int Order = 20;

    /// <summary>Large enough to tell hay from lettuce.</summary>
    private const float WishSize = 0.95f;

    private SkeletonRenderer _figure = null!;
    private SpriteRenderer _food = null!;
    private Node _wish = null!;
    private ParticleSystem _hearts = null!;
    private Vector3 _home;
    private float _cell;
    private bool _isInTheWay;

    public static C0466_Animal Add(C0466_CodingStage stage, SkeletonData animal, Vector2 at, Picture food, bool isInTheWay)
    {
        var cell = stage.Cell;
        // It looks at whoever comes.
        var figure = stage.Node.Figure(animal, at - new Vector2(0, cell * FeetBelow), order: Order, height: cell * 0.78f, looksLeft: true);
        return figure.Node.Add<C0466_Animal>(own =>
        {
            (own._figure, own._home, own._cell, own._isInTheWay) = (figure, figure.Node.LocalPosition, cell, isInTheWay);
            own._wish = figure.Node.Picture(food.InBubble(), new(cell * 0.78f, cell * 0.86f), cell * WishSize, Order + 3).Node;
            own._food = stage.Node.Picture(food, default, cell * 0.4f, order: 35);
            own._hearts = figure.Node.Effect(Particles.Hearts, "thanks", new(0, cell * 0.7f));
        });
    }

    /// <summary>Food that it doesn't want, or can't reach, lies before the robot until the next try.</summary>
    public void Refuse(Vector3 robot)
    {
        _food.Node.IsSwitchedOn = true;
        _food.Node.Position = robot + new Vector3(0, _cell * 0.5f, 0);
        _food.Node.JumpTo(robot + new Vector3(_cell * 0.7f, _cell * 0.1f, 0), _cell * 0.5f, ThrowSeconds);
    }

    protected override void OnInvoke()
    {
        var robot = Node.Position - new Vector3(_cell * 0.8f, -_cell * 0.5f, 0);
        _food.Node.IsSwitchedOn = true;
        _food.Node.Position = robot;
        _food.Node.JumpTo(Node.Position + new Vector3(-_cell * 0.3f, _cell * 0.2f, 0), _cell * 0.5f, ThrowSeconds).OnComplete(Eat);
    }

    protected override void OnReset()
    {
        foreach (var part in new[] { Node, _food.Node })
            Game.Tweens.Kill(part);
        (Node.LocalPosition, _wish.IsSwitchedOn, _food.Node.IsSwitchedOn) = (_home, true, false);
        _figure.State.Set(0, "idle", loop: true);
    }

    private void Eat()
    {
        _wish.IsSwitchedOn = false;
        _figure.State.Set(0, "eat", loop: true);
        SoundLoader.PlaySfxFromKey(C0466_SoundKey.ld401_02_eat);
        SoundLoader.PlaySfxFromKey(C0466_SoundKey.d0262_04_smalldown);
        _hearts.PlayOnce();
        _food.Node.ScaleTo(0, EatSeconds).Ease(Ease.InQuad).OnComplete(() =>
        {
            (_food.Node.IsSwitchedOn, _food.Node.LocalScale) = (false, Vector3.One);
            _figure.State.Set(0, "clear", loop: true);
            if (_isInTheWay)
                Node.JumpTo(Node.Position + new Vector3(0, _cell, 0), _cell * 0.3f, HopSeconds);
        });
    }
}
