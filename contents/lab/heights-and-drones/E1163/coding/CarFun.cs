namespace Tovana.Contents.Exp.E1163;

/// <summary>What the car can do besides driving.</summary>
/// <param name="stage">Where one sees it.</param>
internal sealed class CarFun(Node stage, CableCar car)
{
    private const int Order = 60;

    private static readonly Dictionary<Noise, string> s_noises = new()
    {
        [Noise.Rooster] = E1163_SoundKey.mo405_11_chicken02,
        [Noise.Sheep] = E1163_SoundKey.ld408_03_sheep,
        [Noise.Horse] = E1163_SoundKey.c0463_22_horsewhinny,
        [Noise.Cash] = E1163_SoundKey.e1163_cash,
    };

    public void Make(Noise noise)
    {
        SoundLoader.PlaySfxFromKey(s_noises[noise]);
        stage.Effect(Particles.Notes with { Loops = false, Duration = 0.8f }, order: Order).PlayOnce(car.Middle);
    }

    public void LetOffFireworks()
    {
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.mn616_stageclear_1);
        stage.Effect(Particles.Firework, order: Order).PlayOnce(car.Middle + new Vector3(0, 160, 0));
    }
}
