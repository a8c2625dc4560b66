namespace Tovana.Contents.Math.MM513.Scripts;

/// <summary>A bag of seeds; in a bed it becomes a plant, which can be taken to the other bed, too.</summary>
public sealed class MM513GameItem : BoardPiece
{
    private const float PlantSize = 0.46f, StepSeconds = 0.2f;

    /// <summary>Plants are held by their feet.</summary>
    private static readonly Vector2 s_area = new(112, 150), s_plantMiddle = new(0, s_area.Y * 0.4f);

    /// <summary>What it comes out of, and goes back into. A plant that stands there from the beginning has none.</summary>
    private SpriteRenderer? _bag;
    private BoxCollider _area = null!;
    private PlantKind _kind = null!;
    private GrowingPlant? _plant;
    private bool _isGrowing;

    /// <summary>Told when the child wants to take it out of a bed that keeps it.</summary>
    public event Action? Pulled;

    protected override bool IsTouchable => !_isGrowing;

    public static MM513GameItem Add(Node stage, PlantKind kind, Color color, Vector2 at)
    {
        var node = new Node($"{kind.Name} seeds", stage) { LocalPosition = new(at, 0) };
        return node.Add<MM513GameItem>(item => (item.onBoard, item._kind, item._area, item._bag) = (at, kind, node.Area(s_area), node.Picture(Things.SeedBag(kind, color), default, 158, Board.PieceOrder)));
    }

    /// <summary>A plant that stands in its bed from the beginning.</summary>
    public static MM513GameItem AddGrown(Node stage, PlantKind kind, DropPlace bed, Vector2 foot, int order)
    {
        var node = new Node(kind.Name, stage) { LocalPosition = new(foot, 0) };
        return node.Add<MM513GameItem>(item =>
        {
            (item.start, item._kind, item._area) = (bed, kind, node.Area(s_area, s_plantMiddle));
            item.onBoard = new(foot.X, Board.Height);
            item._plant = node.Plant(kind, default, PlantKind.Steps, FruitsOf(kind), PlantSize, order);
        });
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        if (!IsDragging && Place is { LetsGo: false })
            Pulled?.Invoke();
        base.OnEndDrag(pointer);
    }

    /// <summary>The seeds go into the soil, and soon a plant stands there.</summary>
    public async Task Grow(int order)
    {
        SoundLoader.PlaySfxFromKey(MM513_SoundKey.Growth);
        ShowBag(false);
        _plant = Node.Plant(_kind, default, size: PlantSize, order: order);
        _isGrowing = true;
        await _plant.GrowTo(PlantKind.Steps, StepSeconds);
        _plant.Show(PlantKind.Steps, FruitsOf(_kind));
        _isGrowing = false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        CameHome += () =>
        {
            if (Place is null)
                ShowBag(true);
        };
    }

    private static int FruitsOf(PlantKind kind) => kind.Fruit is null ? 0 : 4;

    private void ShowBag(bool isBag)
    {
        _plant?.Node.Destroy();
        _plant = null;
        _bag?.Node.IsSwitchedOn = isBag;
        _area.Offset = isBag ? default : s_plantMiddle;
    }
}
