namespace Tovana.Modules.Drives;

/// <summary>A car, the camera that goes along and shows the road ahead, and what the car meets on its way.</summary>
public sealed class Drive : Component
{
    private const float LeadPace = 2.5f;

    private readonly Stretches _stretches = new();
    private float _lead;

    public DriveCar car = null!;

    /// <summary>So far the camera is ahead of the car, and so much further at full speed.</summary>
    public float ahead = 300, lead = 170;

    /// <summary>Told in each frame, when the car has moved.</summary>
    public event Action? Moved;

    /// <summary>Calls this whenever the car's middle comes onto a stretch of the road.</summary>
    public void Meet(float from, float to, Action call) => _stretches.Add(from, to, call);

    protected override void OnStart() => Look();

    protected override void OnUpdate()
    {
        var step = Game.Clock.Step;
        car.Move(step);
        _lead += ((lead * car.Share) - _lead) * (1 - MathF.Exp(-LeadPace * step));
        Look();
        _stretches.Look(car.X);
        Moved?.Invoke();
    }

    /// <summary>Behind the cover, whoever comes next finds the view as it was.</summary>
    protected override void OnDisable() => Game.Screen.MainCamera?.Node.ExSetPositionX(0);

    private void Look() => Game.Screen.MainCamera?.Node.ExSetPositionX(car.X + ahead + _lead);
}
