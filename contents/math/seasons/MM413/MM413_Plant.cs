namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>A plant in its bed. When it is grown it can be harvested: in the hand one sees what one eats of it.</summary>
public sealed class MM413_Plant : LoosePiece
{
    /// <summary>So many seconds of water it needs.</summary>
    public const float MaxGrowth = 2;

    private const float PlantSize = 0.6f, CropHeight = 130, StepSeconds = 0.2f, PopSeconds = 1, HomeSeconds = 0.3f;
    private const float Reach = 130, BelowFoot = 10;
    private const int Fruits = 4;

    /// <summary>What has been dug up around its foot.</summary>
    private static readonly Picture s_soil = Picture.Draw("dug soil", 190, 50, static p =>
    {
        var soil = Color.Rgb(0x8A5A38).Lighter(0.22f);
        p.Solid(Shape.Soft(new(-88, -14), new(-52, 12), new(-8, 20), new(44, 14), new(88, -14), new(0, -22)), soil, 6);
        foreach (var (x, y) in new[] { (-46f, -4f), (-14, 6), (24, -6), (52, 0) })
            p.Fill(Shape.Circle(new(x, y), 5), soil.Darker(0.2f));
    });

    private GrowingPlant _plant = null!;
    private SpriteRenderer _crop = null!;
    private BoxCollider _area = null!;

    /// <summary>Told once, when it is grown.</summary>
    public event Action? OnGrowComplete;

    /// <summary>Its kind, by its number in <see cref="GardenPlants.All"/>.</summary>
    public int PlantType { get; private set; }

    public float CurrentGrowth { get; private set; }

    /// <summary>Its bed; null when it has been harvested.</summary>
    public MM413_Ground? Ground { get; set; }

    public bool IsGrowComplete => CurrentGrowth >= MaxGrowth;

    public Picture Crop => _plant.Kind.Crop();

    /// <summary>The order of what one eats of it.</summary>
    public int CropOrder { set => _crop.SortingOrder = value; }

    public bool IsFlower => PlantType < 5;

    protected override bool IsTouchable => IsGrowComplete;

    public static MM413_Plant Add(Node parent, int type, float growth, int order)
    {
        var node = new Node("plant", parent);
        var area = node.Area(new(Reach));
        var kind = GardenPlants.All[type];
        return node.Add<MM413_Plant>(plant =>
        {
            (plant.PlantType, plant.CurrentGrowth, plant._area) = (type, growth, area);
            plant._plant = node.Plant(kind, default, size: PlantSize, order: order);
            plant._plant.Node.Picture(s_soil, default, 36, order - 1);
            plant._crop = node.Picture(kind.Crop(), new(0, CropHeight / 2), CropHeight, order);
            plant._crop.Node.IsSwitchedOn = false;
            plant.Show();
            // Until it can be picked it doesn't keep the child from the watering can behind it.
            area.Enabled = plant.IsGrowComplete;
        });
    }

    /// <summary>Has water for so many seconds.</summary>
    public void GrowUp(float delta)
    {
        if (IsGrowComplete)
            return;
        CurrentGrowth = MathF.Min(MaxGrowth, CurrentGrowth + delta);
        if (StepAt(CurrentGrowth) == _plant.Height && !IsGrowComplete)
            return;
        _plant.GrowTo(StepAt(CurrentGrowth), StepSeconds).Forget();
        Node.FindAbove<MM413_Stage>()!.HearGrowth();
        if (!IsGrowComplete)
            return;
        Show();
        _area.Enabled = true;
        _plant.Node.PopUp(PopSeconds, from: 0.7f).Ease(Ease.OutElastic);
        OnGrowComplete?.Invoke();
    }

    /// <summary>Whether one sees only what one eats of it.</summary>
    public void ShowCrop(bool isCrop)
    {
        (_crop.Node.IsSwitchedOn, _plant.Node.IsSwitchedOn) = (isCrop, !isCrop);
        SetArea(isCrop ? CropHeight : _plant.Top);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        OnBeginDragEvent += (_, _) =>
        {
            SoundLoader.PlaySfxFromKey(MM413_SoundKey.mo523_03_dragtouch);
            ShowCrop(true);
        };
        CameHome += () => ShowCrop(Ground is null);
        GoesHome = false;
        Dropped += OnDropped;
    }

    protected override void OnUpdate()
    {
        if (Ground is null && IsLoose)
            CropOrder = Lawn.OrderAt(Node.LocalPosition.Y);
    }

    /// <summary>What has no bed any more stays on the lawn where it is let go.</summary>
    private void OnDropped(Drop drop)
    {
        if (drop.IsRight)
            return;
        var place = Node.LocalPosition;
        if (Ground is null && Lawn.Under().Contains(new(place.X, place.Y)))
        {
            KeepHome();
            SoundLoader.PlaySfxFromKey(MM413_SoundKey.MM413_put_3);
        }
        else
            GoHome(HomeSeconds).Forget();
    }

    private static int StepAt(float growth) => (int)(growth / MaxGrowth * PlantKind.Steps);

    private void Show()
    {
        _plant.Show(StepAt(CurrentGrowth), IsGrowComplete ? Fruits : 0);
        SetArea(_plant.Top);
    }

    /// <summary>A tall flower is taken by its head, too, and not what stands behind that.</summary>
    private void SetArea(float height)
    {
        _area.Size = new(Reach, MathF.Max(Reach, height + BelowFoot));
        _area.Offset = new(0, (_area.Size.Y / 2) - BelowFoot);
    }
}
