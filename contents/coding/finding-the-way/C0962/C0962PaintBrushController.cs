namespace Tovana.Contents.Coding.C0962;

/// <summary>The garage: the child taps a part of the car, and then a colour or a pattern for it.</summary>
public sealed class C0962PaintBrushController : PlavoCodingPaint_Phase
{
    private const int Rings = 2;

    public C0962CarObject car = null!;

    /// <summary>What can be tapped: the pots and the sheets with patterns.</summary>
    public Dictionary<EBrush, ClickableObject> brushes = [];

    /// <summary>Shows which part is painted now, and with what.</summary>
    public SpriteRenderer highlight = null!, activeBrush = null!;

    /// <summary>Whoever has the garage, and looks on.</summary>
    public SkeletonRenderer mechanic = null!;

    private readonly Dictionary<EPartsType, ClickableObject> _parts = [];
    private readonly ClickableObject[] _wheels = new ClickableObject[2];
    private EPartsType _part = EPartsType.Body;
    private bool _wasSelected, _isColorMissing;
    private CancellationTokenSource? _ringing;

    private bool IsOpen => Stage.Interact is { CanInteract: true };

    public override void Init(PlavoCodingPaint_CodingStage stage)
    {
        base.Init(stage);
        // They come with the task.
        highlight.Node.IsSwitchedOn = activeBrush.Node.IsSwitchedOn = false;
        foreach (var part in Enum.GetValues<EPartsType>().Where(static part => part != EPartsType.None))
        {
            var target = _parts[part] = new Node($"{part}", car.Node).Add<ClickableObject>();
            target.ClickPredicate += (_, _) => IsOpen;
            target.OnClick += (_, _) => Select(part);
        }
        // They lie before the body, and would be taken for it.
        for (var i = 0; i < _wheels.Length; i++)
        {
            _wheels[i] = new Node("wheel", car.Node).Add<ClickableObject>();
            _wheels[i].Node.Area(new(C0962CarShape.WheelRadius * 1.5f));
            _wheels[i].ClickPredicate += (_, _) => IsOpen;
            _wheels[i].OnClick += (_, _) => ExplainWheels();
        }
        foreach (var (brush, target) in brushes)
        {
            target.ClickPredicate += (_, _) => IsOpen;
            target.OnClick += (_, _) => Paint(brush);
        }
    }

    public override void OnEnter()
    {
        base.OnEnter();
        car.UpdateSkin();
        foreach (var (part, target) in _parts)
            Place(part, target);
        var (back, front) = car.Shape.Axles;
        (_wheels[0].Node.LocalPosition, _wheels[1].Node.LocalPosition) = (new(back, C0962CarShape.WheelRadius, 0), new(front, C0962CarShape.WheelRadius, 0));
        Show(_part);
    }

    public override void OnExit()
    {
        _ringing?.Cancel();
        base.OnExit();
    }

    public override IEnumerable<Move> NextMoves() =>
        [new Move.Tap(_wasSelected ? brushes[_part == EPartsType.Body ? EBrush.ColorRed : EBrush.Pattern1].Node : _parts[EPartsType.FrontDoor].Node)];

    /// <summary>Whether a part was chosen after another one was painted, and nothing has come of it. It is told once.</summary>
    public bool TakeColorMissing()
    {
        var isMissing = _isColorMissing;
        _isColorMissing = false;
        return isMissing;
    }

    protected override void OnUpdate()
    {
        var light = Color.White.WithAlpha(0.75f + (0.25f * MathF.Cos((float)Game.Clock.Time * MathF.Tau)));
        (highlight.Color, activeBrush.Color) = (light, light);
    }

    /// <summary>The body comes first, so it lies behind the others: all of the car that is nothing else is body. The hand shows a spot where it is free.</summary>
    private void Place(EPartsType part, ClickableObject target)
    {
        const float Smallest = 76;
        var area = car.Shape.Parts[part].Bounds;
        var spot = part == EPartsType.Body ? car.Shape.BodySpot : area.Center;
        target.Node.LocalPosition = new(spot, 0);
        var own = target.Node.Get<BoxCollider>() ?? target.Node.Area(default);
        (own.Size, own.Offset) = (Vector2.Max(area.Size, new(Smallest)), area.Center - spot);
    }

    private void Select(EPartsType part)
    {
        Stage.Interact!.ClickInteraction();
        SoundLoader.PlaySfxFromKey(C0962_SoundKey.C0962PartsSelect);
        _wasSelected = true;
        _isColorMissing = CanConfirm.CurrentValue;
        if (part != _part)
            Show(part);
    }

    private void ExplainWheels()
    {
        Stage.Interact!.ClickInteraction();
        SoundLoader.PlayFromKey(C0962_SoundKey.NarWheels);
    }

    private void Paint(EBrush brush)
    {
        // A paint that was carried to a part is meant for it.
        var under = Game.Input.Events?.HitsAt(Game.Input.Position) is [var first, ..] ? first.Node : null;
        if (_wheels.Any(wheel => wheel.Node == under))
        {
            ExplainWheels();
            return;
        }
        if (_parts.FirstOrDefault(own => own.Value.Node == under) is { Key: not EPartsType.None and var part })
            Show(part);
        Stage.Interact!.ClickInteraction();
        SoundLoader.PlaySfxFromKey(C0962_SoundKey.C0962SkinSelect);
        _isColorMissing = false;
        car.info.SetPartsWithBrush(_part, brush);
        car.UpdateSkin();
        car.NodeOf(_part).Pulse();
        mechanic.State.PlayOnce("smile");
        Mark(brush);
        AllowConfirm();
    }

    private void Show(EPartsType part)
    {
        _part = part;
        highlight.Node.IsSwitchedOn = activeBrush.Node.IsSwitchedOn = true;
        var shape = car.Shape.Parts[part];
        var area = shape.Bounds;
        highlight.Sprite = new Sprite(Picture.Draw($"edge of {part}", area.Width + 40, area.Height + 40, p => p.At(-area.Center.X, -area.Center.Y, p =>
        {
            p.Stroke(shape, Colors.Orange, 13);
            p.Stroke(shape, Color.White, 5);
        })));
        highlight.Node.LocalPosition = new(area.Center, 0);
        Mark(car.info.GetPartsBrush(part));
        _ringing?.Cancel();
        _ringing = CancellationTokenSource.CreateLinkedTokenSource(Lifetime.Token);
        Ring(_ringing.Token).Forget();
    }

    private void Mark(EBrush brush) => activeBrush.Node.Position = brushes[brush].Node.Position;

    private static async Task Ring(CancellationToken token)
    {
        for (var i = 0; i < Rings; i++)
        {
            await Wait.Seconds(1, token);
            SoundLoader.PlaySfxFromKey(C0962_SoundKey.C0962PartsHighlight);
        }
    }
}
