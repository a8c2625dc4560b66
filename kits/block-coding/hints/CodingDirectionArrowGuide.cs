using Tovana.Common.Script.BaseFramework.ObjectPool;

namespace Tovana.Common.Script.CommonLecture.Coding;

/// <summary>Draws a way over a grid, an arrow for each step.</summary>
public sealed class CodingDirectionArrowGuide : Component
{
    private const int FirstArrows = 5;

    /// <summary>The step of each direction on a grid.</summary>
    public static IReadOnlyDictionary<DirectionType, Vector2> MoveDirs { get; } = new Dictionary<DirectionType, Vector2>
    {
        [DirectionType.Left] = new(-1, 0),
        [DirectionType.Right] = new(1, 0),
        [DirectionType.Up] = new(0, 1),
        [DirectionType.Down] = new(0, -1),
    };

    /// <summary>An arrow that points down.</summary>
    public SpriteRenderer guideImagePrefab = null!;

    private static readonly Picture s_arrow = Picture.Draw("arrow down", 76, 80, static p =>
    {
        foreach (var (width, color) in new[] { (30f, Colors.Ink.WithAlpha(0.5f)), (18, Colors.Yellow) })
            p.Stroke(Shape.Draw(static o => o.Move(0, 24).Line(0, -22).Move(-20, -2).Line(0, -22).Line(20, -2)), color, width);
    });

    private Vector2 _arrowSpriteSize;

    public enum DirectionType
    {
        Left,
        Right,
        Up,
        Down,
        None,
        Skip,
    }

    public ComponentPool<SpriteRenderer> Pool { get; private set; } = null!;

    /// <summary>The sign of a step, as ways are written.</summary>
    public static char ArrowOf(DirectionType direction) => direction switch
    {
        DirectionType.Left => '←',
        DirectionType.Right => '→',
        DirectionType.Up => '↑',
        _ => '↓',
    };

    /// <summary>Draws from a place on; <see cref="DirectionType.None"/> ends the way.</summary>
    public void Render(Vector3 startPos, IEnumerable<DirectionType> dirs, Vector2 cellSize)
    {
        var place = startPos;
        foreach (var direction in dirs.TakeWhile(static direction => direction != DirectionType.None).Where(static direction => direction != DirectionType.Skip))
        {
            var angle = direction switch
            {
                DirectionType.Left => -90f,
                DirectionType.Right => 90f,
                DirectionType.Up => 180f,
                _ => 0f,
            };
            var way = new Vector3(MoveDirs[direction] * cellSize, 0);
            var arrow = Pool.Pop();
            arrow.Node.Position = place + (way / 2);
            arrow.Node.LocalAngles = new(0, 0, angle);
            arrow.Size = new(_arrowSpriteSize.X, MathF.Floor(way.Length() / _arrowSpriteSize.Y) * _arrowSpriteSize.Y);
            place += way;
        }
    }

    /// <summary>Puts such arrows into a scene.</summary>
    public static CodingDirectionArrowGuide Add(Node parent, int order)
    {
        var arrow = parent.Picture(s_arrow, Vector2.Zero, order: order);
        arrow.Node.IsSwitchedOn = false;
        return new Node("arrows", parent).Add<CodingDirectionArrowGuide>(guide => guide.guideImagePrefab = arrow);
    }

    public void Clear() => Pool.ReturnAllObjectsToPool();

    protected override void OnCreate()
    {
        _arrowSpriteSize = guideImagePrefab.Sprite!.Size;
        Pool = ComponentPool<SpriteRenderer>.Create(guideImagePrefab, Node, FirstArrows).AddTo(this);
    }
}
