namespace Tovana.Contents.Coding.C0962;

/// <summary>A car that is seen, with its parts in the child's colours, its wheels and whoever drives it.</summary>
public sealed class C0962CarObject : Component
{
    private const int DriverOrder = 0, BodyOrder = 1, DetailsOrder = 3, WheelOrder = 4;

    /// <summary>Room around a part for its outline.</summary>
    private const float Margin = 12;

    /// <summary>How high a driver's neck is.</summary>
    private const float Neck = 118;

    private static readonly EPartsType[] s_parts = [EPartsType.Body, EPartsType.FrontBumper, EPartsType.BackBumper, EPartsType.FrontDoor, EPartsType.BackDoor];

    private readonly Dictionary<EPartsType, SpriteRenderer> _parts = [];
    private readonly SpriteRenderer[] _wheels = new SpriteRenderer[2];
    private SpriteRenderer _details = null!;
    private Node _body = null!;

    public C0962CarShareInfo info = null!;

    /// <summary>The first of its drawing orders.</summary>
    public int order;

    public SkeletonRenderer? Driver { get; private set; }

    public EWheelType WheelType { get; private set; }

    internal C0962CarShape Shape => C0962Cars.Get(info.CurrentCarType);

    /// <summary>A car on the ground.</summary>
    /// <param name="driver">Who sits in it; nobody unless it is given.</param>
    public static C0962CarObject Add(Node parent, C0962CarShareInfo info, Vector2 at, float size, int order, SkeletonData? driver = null)
    {
        var node = new Node("car", parent) { LocalPosition = new(at, 0), LocalScale = new(size, size, 1) };
        var car = node.Add<C0962CarObject>(car => (car.info, car.order) = (info, order));
        car.Build(driver);
        return car;
    }

    public Node NodeOf(EPartsType part) => _parts[part].Node;

    /// <summary>Shows the kind of car that was chosen, as it is painted now.</summary>
    public void UpdateSkin()
    {
        var shape = Shape;
        foreach (var part in s_parts)
        {
            var renderer = _parts[part];
            var area = shape.Parts[part].Bounds;
            renderer.Sprite = new Sprite(PictureOf(shape.Parts[part], info.GetPartsBrush(part)));
            renderer.Node.LocalPosition = new(area.Center, 0);
        }
        _details.Sprite = new Sprite(Picture.Draw($"{info.CurrentCarType} details", 760, 800, shape.Details));
        if (Driver is { } driver)
        {
            driver.Size = shape.DriverSize;
            driver.Node.LocalPosition = new(shape.Seat - new Vector2(0, Neck * shape.DriverSize), 0);
        }
        SetWheel(WheelType);
    }

    public void SetWheel(EWheelType wheel)
    {
        WheelType = wheel;
        var (height, axles) = (C0962Wheels.HeightOf(wheel), Shape.Axles);
        for (var i = 0; i < _wheels.Length; i++)
        {
            _wheels[i].Sprite = new Sprite(C0962Wheels.LookOf(wheel));
            _wheels[i].Node.LocalPosition = new(i == 0 ? axles.Back : axles.Front, height, 0);
            _wheels[i].Node.LocalRotation = Quaternion.Identity;
        }
        Roll(0, 0, 0);
    }

    /// <summary>Turns the wheels on, and lets the body hop and lean on them.</summary>
    public void Roll(float way, float hop, float lean)
    {
        if (C0962Wheels.Turns(WheelType))
            foreach (var wheel in _wheels)
                wheel.Node.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -way / C0962Wheels.HeightOf(WheelType));
        _body.LocalPosition = new(0, C0962Wheels.HeightOf(WheelType) - C0962CarShape.WheelRadius + hop, 0);
        _body.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, lean);
    }

    internal static Picture PictureOf(Shape part, EBrush brush)
    {
        var area = part.Bounds;
        return Picture.Draw($"car part {brush}", area.Width + (2 * Margin), area.Height + (2 * Margin), p => p.At(-area.Center.X, -area.Center.Y, p => C0962Brushes.Fill(p, part, brush)));
    }

    private void Build(SkeletonData? driver)
    {
        _body = new Node("body", Node);
        if (driver is not null)
        {
            Driver = _body.Figure(driver, default, 1, order + DriverOrder);
            Driver.State.Set(0, "idle", loop: true);
        }
        foreach (var part in s_parts)
            _parts[part] = _body.Picture(Pictures.Get("star"), default, order: order + BodyOrder + (part == EPartsType.Body ? 0 : 1));
        _details = _body.Picture(Pictures.Get("star"), default, order: order + DetailsOrder);
        for (var i = 0; i < _wheels.Length; i++)
            _wheels[i] = Node.Picture(C0962Wheels.LookOf(EWheelType.Basic), default, order: order + WheelOrder);
        UpdateSkin();
    }
}
