namespace Tovana.Contents.Coding.IfThisThenThat;

/// <summary>Where a vehicle comes in, stands, and has to get to.</summary>
public sealed class VehicleWay : Component
{
    private const float OutOfSight = 420, EnterSeconds = 1.5f, Speed = 260, SmokeSeconds = 0.5f, PopSeconds = 0.95f;

    public RoutineVehicle vehicle = null!;

    /// <summary>How far the way leads to the right.</summary>
    public float length;

    private ParticleSystem _smoke = null!;
    private Vector3 _home;

    public float Goal => _home.X + length;

    /// <summary>Comes from behind the left edge.</summary>
    public Task Enter(CancellationToken token) => Drive(_home.X, EnterSeconds, token);

    /// <summary>Drives to a place, and stands there.</summary>
    public async Task Drive(float x, float seconds, CancellationToken token)
    {
        await vehicle.Go(new(x - vehicle.Node.LocalPosition.X, 0), seconds).Finished(token);
        vehicle.Stop();
    }

    /// <summary>How long it takes to get there.</summary>
    public float SecondsTo(float x) => MathF.Abs(x - vehicle.Node.LocalPosition.X) / Speed;

    /// <summary>It goes up in smoke, and there is a new one where it began.</summary>
    public async Task Renew(string sound, CancellationToken token)
    {
        _smoke.PlayOnce(vehicle.Node.Position);
        SoundLoader.PlaySfxFromKey(sound);
        vehicle.Node.IsSwitchedOn = false;
        await Wait.Seconds(SmokeSeconds, token);
        vehicle.Stop();
        (vehicle.Node.LocalPosition, vehicle.Node.IsSwitchedOn) = (_home, true);
        await vehicle.Node.ScaleTo(1, PopSeconds).From(new(0.9f)).Ease(Ease.OutElastic).Finished(token);
    }

    protected override void OnCreate()
    {
        _smoke = Node.Effect(Particles.Puff);
        _home = vehicle.Node.LocalPosition;
        vehicle.Node.LocalPosition -= new Vector3(OutOfSight, 0, 0);
    }
}
