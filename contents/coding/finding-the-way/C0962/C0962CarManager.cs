namespace Tovana.Contents.Coding.C0962;

/// <summary>The car on the road: blocks change its kind, its wheels and its speed while it drives.</summary>
public sealed class C0962CarManager : Component
{
    private const float AirSeconds = 1, HopLength = 260, MudHop = 7, FirstSpeed = 260;

    /// <summary>How fast it drives, and what is heard when it begins to.</summary>
    private static readonly Dictionary<ESpeedStep, (float Speed, string Sound)> s_speeds = new()
    {
        [ESpeedStep.x1] = (FirstSpeed, C0962_SoundKey.C0962Speed1Change),
        [ESpeedStep.x2] = (620, C0962_SoundKey.C0962Speed2Change),
        [ESpeedStep.x3] = (1250, C0962_SoundKey.C0962Speed3Change),
    };

    private static readonly Dictionary<EWheelType, string> s_wheelSounds = new()
    {
        [EWheelType.Dump] = C0962_SoundKey.C0962DumpWheel,
        [EWheelType.Rock] = C0962_SoundKey.C0962RockWheel,
        [EWheelType.Star] = C0962_SoundKey.C0962StarWheel,
        [EWheelType.Tank] = C0962_SoundKey.C0962TankWheel,
        [EWheelType.Float] = C0962_SoundKey.C0962FloatWheel,
    };

    public C0962CarObject car = null!;
    public C0962BgController background = null!;
    public SpriteRenderer shadow = null!;
    public ParticleSystem splash = null!;

    /// <summary>How high it flies.</summary>
    public float floatingHeight = 130;

    private readonly LoopingSound _wheelSound = new(), _dirtSound = new();
    private Vector3 _carRootInitPosition;
    private ESpeedStep _currentSpeedStep = ESpeedStep.x1;
    private EWheelType _currentWheelType;
    private float _height, _way;

    /// <summary>From taking off until it has landed.</summary>
    public bool OnAir => _height > 0 || _currentWheelType == EWheelType.Float;

    public void SetCarType(ECarType type)
    {
        SoundLoader.PlaySfxFromKey(C0962_SoundKey.C0962CarTypeChange);
        car.info.CurrentCarType = type;
        car.UpdateSkin();
        car.Node.Pulse();
    }

    /// <summary>Wheels are changed on the ground: a car that flies lands first.</summary>
    public void SetWheel(EWheelType type)
    {
        var takesOff = type == EWheelType.Float && _currentWheelType != type;
        _currentWheelType = type;
        if (takesOff)
        {
            car.SetWheel(type);
            _wheelSound.Play(C0962_SoundKey.C0962CarTakeOff);
        }
        else if (_height == 0 || type == EWheelType.Float)
            Attach();
    }

    public void SetSpeedStep(ESpeedStep step)
    {
        if (!s_speeds.TryGetValue(step, out var speed))
            return;
        if (step != _currentSpeedStep)
            SoundLoader.PlaySfxFromKey(speed.Sound);
        (_currentSpeedStep, background.Speed) = (step, speed.Speed);
    }

    /// <summary>The child comes from painting: the car drives on with ordinary wheels.</summary>
    public void EnterNormalMode()
    {
        Land();
        car.UpdateSkin();
        _currentSpeedStep = ESpeedStep.None;
        SetSpeedStep(ESpeedStep.x1);
        background.IsPaused = false;
    }

    /// <summary>Everything as at first, but for the paint.</summary>
    public void Reset()
    {
        Land();
        car.info.CurrentCarType = ECarType.Sedan;
        car.UpdateSkin();
        SetSpeedStep(ESpeedStep.x1);
    }

    /// <summary>Stands still for the photo.</summary>
    public void ReadyToOutro()
    {
        background.IsPaused = true;
        Silence();
    }

    protected override void OnCreate() => _carRootInitPosition = car.Node.LocalPosition;

    protected override void OnDisable() => Silence();

    protected override void OnUpdate()
    {
        var step = background.GoOn();
        if (background.IsPaused)
            return;
        Fly();
        _way += step;
        var isOnDirt = !OnAir && background.IsDirt(car.Node.Position.X);
        _dirtSound.Play(isOnDirt ? C0962_SoundKey.C0962CarRunOnDirt : "");
        var bumps = C0962Wheels.BumpsOf(car.WheelType) + (isOnDirt ? MudHop : 0);
        var phase = _way / HopLength * MathF.Tau;
        car.Roll(step, MathF.Abs(MathF.Sin(phase)) * bumps, MathF.Sin(phase * 0.5f) * bumps * 0.0015f);
        if (!OnAir)
            Splash(step);
    }

    private void Fly()
    {
        var goal = _currentWheelType == EWheelType.Float ? floatingHeight : 0;
        if (_height != goal)
        {
            var step = floatingHeight / AirSeconds * Game.Clock.Step;
            _height = goal > _height ? MathF.Min(goal, _height + step) : MathF.Max(goal, _height - step);
            if (_height == goal)
            {
                if (goal == 0)
                    SoundLoader.PlaySfxFromKey(C0962_SoundKey.C0962CarLand);
                Attach();
            }
        }
        var share = _height / floatingHeight;
        var sway = share * 8 * MathF.Sin((float)Game.Clock.Time * 2.4f);
        car.Node.LocalPosition = _carRootInitPosition + new Vector3(0, (_height * share * (2 - share)) + sway, 0);
        shadow.Color = Color.White.WithAlpha(1 - (0.45f * share));
        shadow.Node.LocalScale = new(1 - (0.25f * share), 1, 1);
    }

    /// <summary>Each wheel that rolls through a puddle splashes.</summary>
    private void Splash(float step)
    {
        var (back, front) = car.Shape.Axles;
        foreach (var axle in new[] { back, front })
        {
            var x = car.Node.Position.X + (axle * car.Node.LocalScale.X);
            if (!background.IsPassed(x, step))
                continue;
            SoundLoader.PlaySfxFromKey(C0962_SoundKey.C0962WaterHole);
            splash.PlayOnce(new(x, _carRootInitPosition.Y, 0));
        }
    }

    private void Attach()
    {
        car.SetWheel(_currentWheelType);
        _wheelSound.Play(s_wheelSounds.GetValueOrDefault(_currentWheelType, ""));
        SoundLoader.PlaySfxFromKey(C0962_SoundKey.C0962WheelChange);
    }

    private void Land()
    {
        Silence();
        (_height, _currentWheelType) = (0, EWheelType.Basic);
        car.Node.LocalPosition = _carRootInitPosition;
        car.SetWheel(EWheelType.Basic);
    }

    private void Silence()
    {
        _wheelSound.Play("");
        _dirtSound.Play("");
    }
}
