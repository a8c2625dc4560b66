namespace Tovana.Contents.Exp.E0561;

/// <summary>The first guess: gears turn in a computer. At each touch they change from slow to fast, and back.</summary>
public sealed class E0561_InteractiveGear : E0561_Guess
{
    private const float Slow = 40, Fast = 200;

    /// <summary>The others turn as the first one makes them.</summary>
    public IReadOnlyList<(Gear Gear, float Ratio)> gears = [];

    private bool _isFast;

    public override string Request => E0561_SoundKey.kr_E0561_jo_02;

    public override Task Tell(Node touched, Func<string, Task> say)
    {
        _isFast = !_isFast;
        Turn(_isFast ? Fast : Slow);
        SoundLoader.PlaySfxFromKey(_isFast ? E0561_SoundKey.e0561_gearfast_02 : E0561_SoundKey.e0561_gearslow_02);
        return say(_isFast ? E0561_SoundKey.Faster : E0561_SoundKey.Slower);
    }

    protected override void OnEnable() => Turn(Slow);

    private void Turn(float speed)
    {
        foreach (var (gear, ratio) in gears)
            gear.Speed = speed * ratio;
    }
}
